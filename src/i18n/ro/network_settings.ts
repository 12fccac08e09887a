/**
 * Supplies the Romanian texts for one network's settings: name and place, firmware state,
 * optimization, transmission values, archiving and forgetting. The suggestion_back text starts
 * with a space because it reads as a suffix: "Acasă" followed by it gives "Acasă (rețea)", and
 * trimming it would glue the words together. Forgetting has a refusal for the last remaining
 * network, a short warning, and a longer one that names the network and advises sharing first. Its
 * error text states that the network is still on the phone, so it fits only when nothing was
 * deleted. The interval texts contain no unit, so the filled-in value must bring its own.
 */
export default {
  suggestions: 'Sugestii',
  new_title: 'Rețea nouă',
  suggestion_back: ' (rețea)',
  forget_button: 'Uită rețeaua',
  forget: {
    only_one: 'Este singura rețea de pe acest telefon. Adaugă mai întâi alta.',
    title: 'Uiți rețeaua?',
    description: 'Rețeaua va fi ștearsă de pe acest telefon.',
    success: 'Rețeaua a fost ștearsă de pe acest telefon',
    error: {
      title: 'Rețeaua nu a fost ștearsă',
      description: 'Rețeaua nu a putut fi citită și este încă pe acest telefon. Te rugăm să încerci din nou.',
    },
    description_extended:
      'Dacă uiți rețeaua „{{name}}”, ea dispare de pe acest telefon și nu îi mai poți controla dispozitivele. Ca să o păstrezi, partajeaz-o întâi.',
    button: {
      cancel: 'Anulează',
      confirm: 'Uită',
    },
  },
  firmware_section: {
    title: 'Versiune firmware',
    some: {
      outdated: 'Unele dispozitive au nevoie de actualizare',
      outdated_description: 'Actualizează-le la versiunea {{version}} ca să folosești toate funcțiile',
    },
    all_updated: {
      title: 'Toate dispozitivele sunt actualizate',
      description: 'Bucură-te de Orvanta Linvo Mesh versiunea {{version}}',
    },
  },
  assistant: {
    section_title: 'Asistent de optimizare',
    done: {
      title: 'Rețeaua ta este optimizată',
      hint: 'Nu mai este nimic de făcut',
    },
    optimize: {
      title: 'Optimizează-ți rețeaua',
      hint: 'Sunt disponibile setări de conexiune mai bune',
      button: 'Optimizează',
    },
  },
  manual: {
    bootloader_update_title: 'Actualizează firmware-ul de bază al dispozitivelor',
    resettable_title: 'Caută dispozitive care pot fi resetate',
    update_title: 'Caută dispozitive în modul de actualizare',
  },
  input: {
    name_label: 'Numele rețelei',
    location: {
      label: 'Loc',
      placeholder: 'De exemplu, Acasă',
    },
  },
  transmit: {
    count: 'Transmisii în rețea: {{transmitCount}}',
    interval: 'Interval de transmisie în rețea: {{interval}}',
    button: 'Setează transmisia în rețea',
  },
  relay: {
    count: 'Retransmisii: {{relayCount}}',
    interval: 'Interval de retransmisie: {{interval}}',
    button: 'Setează retransmisia',
  },
  archive: {
    title: 'Arhivează',
  },
  unarchive: {
    title: 'Scoate din arhivă',
  },
};
