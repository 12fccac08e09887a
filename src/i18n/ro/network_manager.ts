/**
 * Supplies the Romanian texts for the list of networks and for creating, importing, scanning,
 * synchronizing, sharing and resetting them. The reset warning says that every network on the
 * phone is deleted for good and advises sharing first, so it belongs before the deletion. Failure
 * texts differ by remedy: creating and sharing ask the user to free storage, while a network that
 * cannot be read has to be imported again from a file or from whoever shared it. Room names are
 * split into common, other and user-made ones.
 */
export default {
  activate_button_label: 'Activează',
  export_popup_label: 'Partajează rețeaua',
  active_label: 'Activă',
  local: 'Rețelele mele',
  archived: 'Rețele arhivate',
  reset: {
    button_label: 'Resetează aplicația',
    alert: {
      title: 'Resetezi aplicația?',
      description:
        'Toate rețelele de pe acest telefon vor fi șterse. Nu se poate reveni. Ca să păstrezi o rețea, partajeaz-o întâi.',
    },
  },
  device: {
    update: {
      device_button: 'Actualizează dispozitivele',
    },
  },
  empty: {
    placeholder: 'Încă nu există rețele',
  },
  options: {
    create: {
      title: 'Creează rețea',
      description: 'Începe cu o rețea nouă',
    },
    import: {
      title: 'Importă rețea',
      description: 'Deschide un fișier .linvo',
    },
    scan: {
      title: 'Scanează codul QR',
      description: 'Descarcă o rețea pregătită',
    },
    synchronize: {
      title: 'Sincronizează rețea',
      description: 'Încarcă o rețea din cloud',
    },
  },
  rooms: {
    common: 'Camere obișnuite',
    others: 'Alte camere',
    custom: {
      title: 'Camerele tale',
      create: 'Adaugă o cameră a ta',
    },
  },
  create: {
    button: 'Creează rețea',
    success_description: 'Rețeaua ta este gata. Acum adaugă primul dispozitiv.',
    error: {
      title: 'Rețeaua nu a fost creată',
      description: 'Telefonul nu a putut salva rețeaua. Eliberează spațiu și încearcă din nou.',
    },
  },
  share_error: {
    title: 'Rețeaua nu a fost partajată',
    description: 'Fișierul nu a putut fi partajat. Eliberează spațiu pe telefon și încearcă din nou.',
  },
  open_error: {
    title: 'Rețeaua nu a fost deschisă',
    description:
      'Această rețea nu a putut fi citită. Dacă ți-a partajat-o cineva sau ai un fișier al ei, import-o din nou.',
  },
};
