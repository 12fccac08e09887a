export default {
  suggestions: 'Suggesties',
  new_title: 'Nieuw netwerk',
  suggestion_back: ' netwerk',
  forget_button: 'Netwerk vergeten',
  forget: {
    only_one: 'Dit is het enige netwerk op deze telefoon. Voeg eerst een ander toe.',
    title: 'Netwerk vergeten?',
    description: 'Het netwerk wordt van deze telefoon verwijderd.',
    success: 'Het netwerk is van deze telefoon verwijderd',
    error: {
      title: 'Netwerk niet verwijderd',
      description: 'Het netwerk kon niet worden gelezen en staat nog op deze telefoon. Probeer het opnieuw.',
    },
    description_extended:
      'Als je "{{name}}" vergeet, verdwijnt het van deze telefoon en kun je de apparaten niet meer bedienen. Wil je het bewaren? Deel het dan eerst.',
    button: {
      cancel: 'Annuleren',
      confirm: 'Vergeten',
    },
  },
  firmware_section: {
    title: 'Firmwareversie',
    some: {
      outdated: 'Sommige apparaten hebben een update nodig',
      outdated_description: 'Werk ze bij naar versie {{version}} om alle functies te gebruiken',
    },
    all_updated: {
      title: 'Alle apparaten zijn bijgewerkt',
      description: 'Veel plezier met Orvanta Linvo Mesh versie {{version}}',
    },
  },
  assistant: {
    section_title: 'Optimalisatiehulp',
    done: {
      title: 'Je netwerk is geoptimaliseerd',
      hint: 'Er is niets meer te doen',
    },
    optimize: {
      title: 'Optimaliseer je netwerk',
      hint: 'Er zijn betere verbindingsinstellingen',
      button: 'Optimaliseren',
    },
  },
  manual: {
    bootloader_update_title: 'Basisfirmware van je apparaten bijwerken',
    resettable_title: 'Apparaten zoeken die je kunt resetten',
    update_title: 'Apparaten in de updatemodus zoeken',
  },
  input: {
    name_label: 'Naam van het netwerk',
    location: {
      label: 'Locatie',
      placeholder: 'Bijvoorbeeld Thuis',
    },
  },
  transmit: {
    count: 'Netwerkverzendingen: {{transmitCount}}',
    interval: 'Verzendinterval van het netwerk: {{interval}}',
    button: 'Verzending instellen',
  },
  relay: {
    count: 'Herhalingen bij doorsturen: {{relayCount}}',
    interval: 'Interval bij doorsturen: {{interval}}',
    button: 'Doorsturen instellen',
  },
  archive: {
    title: 'Archiveren',
  },
  unarchive: {
    title: 'Uit archief halen',
  },
};
