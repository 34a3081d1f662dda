/*
 * Holds what all products of a shelf share, so that a product row needs only its names, size,
 * price and drawing. A product names its shelf by key; from there the picture takes the maker's
 * name, and the product answers take the description, composition and allergens. Texts are pairs,
 * Polish first and English second, from which the reader's language is picked when an answer is
 * built.
 */
import type { Both } from '../inLanguage.ts';
import type { CategoryName } from './categories.ts';

/**
 * Category, maker and description are required. The other fields are left out where a shelf has
 * nothing to state, so code that reads them has to handle undefined.
 */
export interface Shelf {
  /**
   * Several shelves may share a category: fruit and vegetables both lead to produce, cleaning,
   * home and tobacco to home.
   */
  category: CategoryName;
  /** The name on the packs. All makers are invented. */
  maker: string;
  /**
   * Sent as the marketing description of every product on the shelf, so it must suit them all.
   */
  about: Both;
  /**
   * One text for the whole shelf, not a recipe for each product. Without it, as for meat, the
   * product answer sends empty text.
   */
  composition?: Both;
  /**
   * Stated apart from the composition, as neither is derived from the other. A change of
   * ingredients, such as adding milk, has to be made in both.
   */
  allergens?: Both;
  /**
   * Not always the name of a country: it may also be a phrase, such as the one that refers to the
   * crate.
   */
  country?: Both;
  /** Household goods have a price tag of their own. */
  isNonFood?: boolean;
}

/**
 * Shared by many shelves, so a new wording here changes all of them at once.
 */
const poland: Both = ['Polska', 'Poland'];
const onCrate: Both = ['Podany na opakowaniu zbiorczym', 'As stated on the crate'];
/**
 * The pantry shelf uses this for composition, allergens and country alike, so the wording has to
 * fit all three.
 */
const onPack: Both = ['Zgodnie z opisem na opakowaniu', 'As described on the pack'];
/**
 * The word is the same in both languages but is still written twice, as a text is read by its
 * place in the pair.
 */
const gluten: Both = ['Gluten', 'Gluten'];
const milk: Both = ['Mleko', 'Milk'];
/**
 * Kept apart from the label of the fish category, which has the same words, so that either can
 * change alone.
 */
const fishAllergen: Both = ['Ryby', 'Fish'];

/** What the products of one shelf have in common. */
export const shelves = {
  fruit: {
    category: 'produce',
    maker: 'SADORIA',
    about: ['Soczyste i dojrzałe owoce ze świeżej dostawy.', 'Ripe, juicy fruit delivered fresh every day.'],
    country: onCrate,
  },
  vegetables: {
    category: 'produce',
    maker: 'SADORIA',
    about: ['Świeże warzywa z porannej dostawy.', 'Fresh vegetables, delivered every morning.'],
    country: onCrate,
  },
  bread: {
    category: 'bakery',
    maker: 'ZAKWASINA',
    about: ['Wypiekane w sklepie kilka razy dziennie.', 'Baked in the store several times a day.'],
    composition: [
      'Mąka pszenna, woda, drożdże, sól, zakwas żytni',
      'Wheat flour, water, yeast, salt, rye sourdough',
    ],
    allergens: gluten,
    country: poland,
  },
  cakes: {
    category: 'bakery',
    maker: 'ZAKWASINA',
    about: ['Domowy smak do popołudniowej kawy.', 'A homemade treat to go with afternoon coffee.'],
    composition: [
      'Mąka pszenna, cukier, jaja, śmietanka, olej rzepakowy',
      'Wheat flour, sugar, eggs, cream, rapeseed oil',
    ],
    allergens: ['Gluten, jaja, mleko', 'Gluten, eggs, milk'],
    country: poland,
  },
  dairy: {
    category: 'dairy',
    maker: 'ŁĄKOSZA',
    about: ['Świeżość prosto z polskich łąk.', 'Fresh from Polish meadows.'],
    composition: [
      'Mleko pasteryzowane, kultury bakterii mlekowych',
      'Pasteurised milk, lactic acid cultures',
    ],
    allergens: milk,
    country: poland,
  },
  eggs: {
    category: 'dairy',
    maker: 'ŁĄKOSZA',
    about: ['Od kur z wolnego wybiegu.', 'From free-range hens.'],
    allergens: ['Jaja', 'Eggs'],
    country: poland,
  },
  meat: {
    category: 'meat',
    maker: 'WĘDZARA',
    about: ['Świeże mięso, starannie porcjowane.', 'Fresh meat, carefully portioned.'],
    country: poland,
  },
  coldCuts: {
    category: 'meat',
    maker: 'WĘDZARA',
    about: ['Wędzone dymem z drewna bukowego.', 'Smoked over beech wood.'],
    composition: ['Mięso wieprzowe 92%, sól, przyprawy', 'Pork 92%, salt, spices'],
    country: poland,
  },
  fish: {
    category: 'fish',
    maker: 'MORŚWIK',
    about: ['Ze zrównoważonych połowów.', 'From sustainable fisheries.'],
    allergens: fishAllergen,
    country: ['Norwegia', 'Norway'],
  },
  frozen: {
    category: 'frozen',
    maker: 'SZRONELA',
    about: ['Zawsze pod ręką w zamrażarce.', 'Always at hand in the freezer.'],
    country: poland,
  },
  pantry: {
    category: 'pantry',
    maker: 'MŁYNOWIT',
    about: ['Zawsze warto mieć w spiżarni.', 'Always good to have in the pantry.'],
    composition: onPack,
    allergens: onPack,
    country: onPack,
  },
  sweets: {
    category: 'sweets',
    maker: 'KAKADELA',
    about: ['Słodka chwila dla całej rodziny.', 'A sweet moment for the whole family.'],
    composition: [
      'Cukier, miazga kakaowa, tłuszcz kakaowy, mleko w proszku',
      'Sugar, cocoa mass, cocoa butter, milk powder',
    ],
    allergens: ['Mleko, soja, orzechy', 'Milk, soya, nuts'],
    country: poland,
  },
  snacks: {
    category: 'sweets',
    maker: 'CHRUPELO',
    about: ['Chrupiące na każdą okazję.', 'Something crunchy for every occasion.'],
    composition: onPack,
    country: poland,
  },
  drinks: {
    category: 'drinks',
    maker: 'SOKOWIR',
    about: ['Najlepiej smakuje schłodzone.', 'Best served chilled.'],
    country: poland,
  },
  coffee: {
    category: 'drinks',
    maker: 'ZIARNELA',
    about: ['Pełne aromatu, o każdej porze dnia.', 'Full of aroma, at any time of day.'],
    country: ['Pakowano w Polsce', 'Packed in Poland'],
  },
  cleaning: {
    category: 'home',
    maker: 'LŚNIŻKA',
    about: ['Skuteczne i łagodne dla dłoni.', 'Effective, and gentle on your hands.'],
    isNonFood: true,
  },
  care: {
    category: 'care',
    maker: 'RUMIANNA',
    about: [
      'Z wyciągami z roślin, sprawdzone przez lekarzy.',
      'With plant extracts, dermatologically tested.',
    ],
    isNonFood: true,
  },
  family: {
    category: 'family',
    maker: 'TULIMEK',
    about: ['Dla tych, którzy potrzebują nas najbardziej.', 'For those who need us most.'],
    isNonFood: true,
  },
  pets: {
    category: 'family',
    maker: 'MERDALO',
    about: ['Sprawdzone przez czworonogi.', 'Approved by four-legged friends.'],
    isNonFood: true,
  },
  home: {
    category: 'home',
    maker: 'DOMARKA',
    about: ['Praktyczne i ładne.', 'Practical and pretty.'],
    country: ['Unia Europejska', 'European Union'],
    isNonFood: true,
  },
  tobacco: {
    category: 'home',
    maker: 'DYMIŁA',
    about: ['Tylko dla osób pełnoletnich.', 'For adults only.'],
    isNonFood: true,
  },
} satisfies Record<string, Shelf>;

/**
 * The product tables use these names as keys, so a shelf must exist here before products can be
 * put on it. The names home and tobacco are also compared literally elsewhere, to limit where
 * products are sold or shown.
 */
export type ShelfName = keyof typeof shelves;
