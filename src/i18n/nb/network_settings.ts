export default {
  suggestions: 'Forslag',
  new_title: 'Nytt nettverk',
  suggestion_back: '-nettverk',
  forget_button: 'Glem nettverket',
  forget: {
    only_one: 'Dette er det eneste nettverket på denne telefonen. Legg til et annet først.',
    title: 'Glemme nettverket?',
    description: 'Nettverket fjernes fra denne telefonen.',
    success: 'Nettverket er fjernet fra denne telefonen',
    error: {
      title: 'Nettverket ble ikke fjernet',
      description: 'Nettverket kunne ikke leses og er fortsatt på denne telefonen. Prøv igjen.',
    },
    description_extended:
      'Hvis du glemmer «{{name}}», forsvinner det fra denne telefonen, og du kan ikke lenger styre enhetene i det. Del det først hvis du vil beholde det.',
    button: {
      cancel: 'Avbryt',
      confirm: 'Glem',
    },
  },
  firmware_section: {
    title: 'Firmwareversjon',
    some: {
      outdated: 'Noen enheter må oppdateres',
      outdated_description: 'Oppdater dem til versjon {{version}} for å bruke alle funksjoner',
    },
    all_updated: {
      title: 'Alle enheter er oppdatert',
      description: 'Kos deg med Orvanta Linvo Mesh versjon {{version}}',
    },
  },
  assistant: {
    section_title: 'Optimaliseringsassistent',
    done: {
      title: 'Nettverket ditt er optimalisert',
      hint: 'Det er ingenting mer å gjøre',
    },
    optimize: {
      title: 'Optimaliser nettverket ditt',
      hint: 'Det finnes bedre tilkoblingsinnstillinger',
      button: 'Optimaliser',
    },
  },
  manual: {
    bootloader_update_title: 'Oppdater basisfirmwaren på enhetene dine',
    resettable_title: 'Søk etter enheter som kan tilbakestilles',
    update_title: 'Søk etter enheter i oppdateringsmodus',
  },
  input: {
    name_label: 'Navn på nettverket',
    location: {
      label: 'Sted',
      placeholder: 'For eksempel Hjem',
    },
  },
  transmit: {
    count: 'Nettverksoverføringer: {{transmitCount}}',
    interval: 'Overføringsintervall for nettverket: {{interval}}',
    button: 'Angi nettverksoverføring',
  },
  relay: {
    count: 'Videresendinger: {{relayCount}}',
    interval: 'Intervall for videresending: {{interval}}',
    button: 'Angi videresending',
  },
  archive: {
    title: 'Arkiver',
  },
  unarchive: {
    title: 'Hent fra arkivet',
  },
};
