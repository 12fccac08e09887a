/**
 * Czech wording for finishing an installation, where the user can share the network, switch to
 * control mode or leave, and for a network that has no devices yet. The \n in the empty title puts
 * the call to action on its own line.
 */
export default {
  export: {
    title: 'Dokončit instalaci',
    share: {
      headline: 'Sdílet síť',
      description: 'Pošlete síť ostatním, aby ji mohli také používat',
    },
    control: {
      headline: 'Přepnout do režimu ovládání',
      description: 'Zůstaňte v této síti, vyzkoušejte ji a sami ji používejte',
    },
    leave: {
      headline: 'Opustit síť',
      description: 'Otevřete jinou síť nebo vytvořte novou',
    },
  },
  empty: {
    title: 'Zatím tu nejsou žádná zařízení.\nPřidejte první!',
    add: 'Přidat zařízení',
  },
};
