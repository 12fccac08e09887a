/**
 * Swedish texts for the list of networks on the phone, divided into current and archived ones, and
 * for the ways a network gets there: created, opened from a file, scanned or fetched from the
 * cloud. Error texts pair the failure with a remedy, and the remedies differ: failed saving or
 * sharing asks the user to free space, while an unreadable network has to be imported again. The
 * reset warning says that deletion is final and that sharing comes first, so it must stay true to
 * what a reset does. The import option names the file extension users should look for.
 */
export default {
  activate_button_label: 'Aktivera',
  export_popup_label: 'Dela nätverk',
  active_label: 'Aktivt',
  local: 'Mina nätverk',
  archived: 'Arkiverade nätverk',
  reset: {
    button_label: 'Återställ appen',
    alert: {
      title: 'Återställa appen?',
      description:
        'Alla nätverk på den här telefonen tas bort. Det går inte att ångra. Dela först de nätverk du vill behålla.',
    },
  },
  device: {
    update: {
      device_button: 'Uppdatera enheter',
    },
  },
  empty: {
    placeholder: 'Inga nätverk än',
  },
  options: {
    create: {
      title: 'Skapa nätverk',
      description: 'Börja med ett nytt nätverk',
    },
    import: {
      title: 'Importera nätverk',
      description: 'Öppna en .linvo-fil',
    },
    scan: {
      title: 'Skanna QR-kod',
      description: 'Ladda ner ett förberett nätverk',
    },
    synchronize: {
      title: 'Synkronisera nätverk',
      description: 'Hämta ett nätverk från molnet',
    },
  },
  rooms: {
    common: 'Vanliga rum',
    others: 'Andra rum',
    custom: {
      title: 'Dina egna rum',
      create: 'Lägg till ett eget rum',
    },
  },
  create: {
    button: 'Skapa nätverk',
    success_description: 'Ditt nätverk är klart. Lägg nu till din första enhet.',
    error: {
      title: 'Nätverket skapades inte',
      description: 'Telefonen kunde inte spara nätverket. Frigör lite utrymme och försök igen.',
    },
  },
  share_error: {
    title: 'Nätverket delades inte',
    description: 'Filen kunde inte delas. Frigör lite utrymme på telefonen och försök igen.',
  },
  open_error: {
    title: 'Nätverket öppnades inte',
    description:
      'Nätverket kunde inte läsas. Om någon har delat det med dig eller om du har en fil med det importerar du det igen.',
  },
};
