/**
 * Fixes the names and parameters of the analytics events, so that generic senders can tie each
 * name to its own parameter type. A caller that passes a key of the interface must pass the
 * matching shape, and a misspelt name or value fails the type check. Values are texts throughout,
 * even for yes and no, which is why Answer holds words and not booleans. This lets the same
 * parameters go to the data layer, whose function takes a record of strings.
 */
type Answer = 'true' | 'false';

/** The customer who signs in, and the phone. */
type SignIn = {
  user_id: string;
  shop_name: string;
  shop_id: string;
  /** Whether one-click payments are fully set up. */
  blik_status: Answer;
  device_id: string;
  device_resolution: string;
};

/** Every analytics event of the app with its parameters. The reports know them by these names. */
export interface AnalyticsEvents {
  virtual_pageview: { page_title: string };
  menu_click: { menu_item: 'home' | 'more' | 'transactions' | 'scanner' | 'kx_card' };

  /**
   * Both events share one shape, so a field added to SignIn is demanded of both.
   */
  login: SignIn;
  sign_up: SignIn;
  welcome_pages: { tutorial_name: string; welcome_page: string };
  next_button: { next_button: 'true' };
  legal:
    | { legal_category: 'legal documents selected' }
    | { legal_document: 'doc selected'; doc_name: string; IsAproved: Answer };

  WszystkieButton: { all_button: 'true'; all_id: 'QORM' | 'JFY' | 'Karuzela' };
  /**
   * The name may be left out here, but not in stories_selected.
   */
  stories_details: { stories_id: string; stories_name?: string; stories_section: string };
  stories_selected: { url: string; stories_id: string; stories_name: string; stories_section: string };
  leaflet_impression: { leaflet_name: string; carousel_reached_tile_section: string; leaflet_id: string };
  carousel_tile_impression: {
    carousel_name: string;
    carousel_reached_tile_section: string;
    carousel_tile_id: string;
    carousel_tile_name: string;
  };
  jolterama_click: { jolterama: 'true' };
  shake_jolterama: { shake: 'true' };
  scan_item: { product_scan: 'true' };

  blik_terms: { blik_terms: 'true'; blik_wihout_code: Answer };
  blik_cancel: { cancel_reason: 'blik_cancel' | 'blik_code_expired' | 'blik_server_unavailable' };
  blik_accept: { blik_full_setup: Answer; blik_payment_on: Answer };
  blik_on: { blik_status: 'true' };
  blik_time: { blik_time: string };

  geo_pin: { pin: 'true' };
  store_select: { store_button: 'true' };
  store_selected: { shop_id: string; shop_name: string };
  /**
   * search_found tells the two shapes apart: with "true" the searched term is required as well.
   */
  data_searched:
    | { shop_name: string; search_found: 'false' }
    | { shop_name: string; searched_term: string; search_found: 'true' };

  /**
   * Written with a capital, like the "False" values of household; the lower-case word would not
   * compile here.
   */
  contact_form: { contact_form: 'True' };
  household:
    | { household: 'invite'; phone_add: 'true' }
    | { household: 'leave' }
    | { household: 'remove guest'; phone_add: 'False'; invite_pop: 'False' };
  search: { search_term: string; search_found?: Answer };
  menu_category_click: { category: string };
  acc_management: { resignation: ''; autho_on_off: 'on' | 'off' };
}
