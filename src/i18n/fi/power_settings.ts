export default {
  header: 'Sähkökatkon jälkeen',
  configured: 'Määritetyt laitteet',
  failed: 'Epäonnistuneet laitteet',
  not_supported: 'Tässä laitteessa ei ole sähkökatkoasetuksia.',
  not_supported_short: 'Ei tueta',
  turn: {
    off: {
      title: 'Pois',
      description: 'Valot pysyvät sammuneina',
    },
    on: {
      title: 'Päällä',
      description: 'Valot syttyvät',
    },
  },
  alert: {
    title: 'Muutetaanko myös nykyiset valot?',
    description: 'Suuressa verkossa tämä voi kestää hetken.',
    later: 'Myöhemmin',
    now: 'Nyt',
  },
  remember: {
    title: 'Viimeisin tila',
    description: 'Valot palaavat viimeisimpään tilaansa',
  },
  default: {
    title: 'Oma tila',
    subtitle: 'Valot käynnistyvät niin kuin olet asettanut',
    button: 'Aseta kaikille laitteille',
    update: 'Napauta ”Käytä nykyisiä asetuksia”, niin valo käynnistyy nykyisillä asetuksillaan',
    button_update: 'Käytä nykyisiä asetuksia',
    description: {
      title: 'Oma tila',
      description:
        'Voit myös määrittää, miten valo käynnistyy. Tee se jokaiselle valolle erikseen: avaa valon sivu ja sitten sen asetukset.',
    },
  },
  info: {
    title: 'Oletus sähkökatkon jälkeen',
    description:
      'Tämä asetus koskee laitteita, jotka lisäät tästä lähtien. Jos haluat muuttaa nykyiset laitteesi, napauta ”Aseta kaikille laitteille”.',
  },
  process: {
    title: 'Päivitetään sähkökatkoasetusta',
    done: 'Sähkökatkoasetus on päivitetty',
    info: 'Asetus on nyt käytössä verkkosi kaikissa laitteissa',
    info_without: 'Asetus on nyt käytössä kaikissa laitteissa, jotka tukevat sitä. Ennallaan: {{names}}',
    description: '{{deviceName}} määritetään',
  },
};
