/**
 * Supplies the Romanian texts for finishing an installation, with three ways on: share the
 * network, stay in it in control mode, or leave it for another. A separate pair serves a network
 * without devices.
 */
export default {
  export: {
    title: 'Finalizează instalarea',
    share: {
      headline: 'Partajează rețeaua',
      description: 'Trimite rețeaua altora, ca să o poată folosi și ei',
    },
    control: {
      headline: 'Treci în modul control',
      description: 'Rămâi în această rețea ca să o testezi și să o folosești',
    },
    leave: {
      headline: 'Părăsește rețeaua',
      description: 'Deschide altă rețea sau creează una nouă',
    },
  },
  empty: {
    title: 'Încă nu există dispozitive.\nAdaugă-l pe primul!',
    add: 'Adaugă dispozitiv',
  },
};
