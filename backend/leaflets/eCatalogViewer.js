// An example of the outside viewer of leaflets: it shows their pages, and a tap turns them.
const pageCount = 24;

globalThis.s7viewers = {
  eCatalogViewer: class {
    constructor({ containerId, params }) {
      this.container = document.getElementById(containerId);
      this.version = params.asset.split('-').pop();
      this.server = params.serverurl;
    }

    init() {
      const page = new Image();
      page.style.cssText = 'width: 100%; height: 100%; object-fit: contain';
      let number = 0;
      const turn = () => {
        number = (number % pageCount) + 1;
        page.alt = `${number}/${pageCount}`;
        page.src = `${this.server}leaflet/${this.version}/${number}.svg`;
      };
      page.onclick = turn;
      turn();
      this.container.append(page);
    }
  },
};
