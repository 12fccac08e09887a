export default {
  suggestions: 'Forslag',
  new_title: 'Nyt netværk',
  suggestion_back: '-netværk',
  forget_button: 'Glem netværk',
  forget: {
    only_one: 'Det er det eneste netværk på denne telefon. Tilføj først et andet.',
    title: 'Glem netværket?',
    description: 'Netværket fjernes fra denne telefon.',
    success: 'Netværket er fjernet fra denne telefon',
    error: {
      title: 'Netværket blev ikke fjernet',
      description: 'Netværket kunne ikke læses og er stadig på denne telefon. Prøv igen.',
    },
    description_extended:
      'Hvis du glemmer "{{name}}", forsvinder det fra denne telefon, og du kan ikke længere styre dets enheder. Del det først, hvis du vil beholde det.',
    button: {
      cancel: 'Annuller',
      confirm: 'Glem',
    },
  },
  firmware_section: {
    title: 'Firmwareversion',
    some: {
      outdated: 'Nogle enheder skal opdateres',
      outdated_description: 'Opdater dem til version {{version}} for at bruge alle funktioner',
    },
    all_updated: {
      title: 'Alle enheder er opdaterede',
      description: 'God fornøjelse med Orvanta Linvo Mesh version {{version}}',
    },
  },
  assistant: {
    section_title: 'Optimeringsassistent',
    done: {
      title: 'Dit netværk er optimeret',
      hint: 'Der er ikke mere at gøre',
    },
    optimize: {
      title: 'Optimer dit netværk',
      hint: 'Der findes bedre forbindelsesindstillinger',
      button: 'Optimer',
    },
  },
  manual: {
    bootloader_update_title: 'Opdater enhedernes basisfirmware',
    resettable_title: 'Søg efter enheder, der kan nulstilles',
    update_title: 'Søg efter enheder i opdateringstilstand',
  },
  input: {
    name_label: 'Netværkets navn',
    location: {
      label: 'Sted',
      placeholder: 'For eksempel Hjem',
    },
  },
  transmit: {
    count: 'Gentagelser ved afsendelse: {{transmitCount}}',
    interval: 'Netværkets sendeinterval: {{interval}}',
    button: 'Indstil netværkstransmission',
  },
  relay: {
    count: 'Gentagelser ved videresending: {{relayCount}}',
    interval: 'Relæets gensendelsesinterval: {{interval}}',
    button: 'Indstil relæ',
  },
  archive: {
    title: 'Arkiver',
  },
  unarchive: {
    title: 'Hent fra arkivet',
  },
};
