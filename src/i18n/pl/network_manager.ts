export default {
  activate_button_label: 'Aktywuj',
  export_popup_label: 'Udostępnij sieć',
  active_label: 'Aktywna',
  local: 'Moje sieci',
  archived: 'Zarchiwizowane sieci',
  reset: {
    button_label: 'Zresetuj aplikację',
    alert: {
      title: 'Zresetować aplikację?',
      description:
        'Wszystkie sieci na tym telefonie zostaną usunięte. Tego nie można cofnąć. Sieć, którą chcesz zachować, najpierw udostępnij.',
    },
  },
  device: {
    update: {
      device_button: 'Aktualizuj urządzenia',
    },
  },
  empty: {
    placeholder: 'Nie ma jeszcze sieci',
  },
  options: {
    create: {
      title: 'Utwórz sieć',
      description: 'Zacznij od nowej sieci',
    },
    import: {
      title: 'Importuj sieć',
      description: 'Otwórz plik .linvo',
    },
    scan: {
      title: 'Zeskanuj kod QR',
      description: 'Pobierz przygotowaną sieć',
    },
    synchronize: {
      title: 'Synchronizuj sieć',
      description: 'Wczytaj sieć z chmury',
    },
  },
  rooms: {
    common: 'Typowe pomieszczenia',
    others: 'Inne pomieszczenia',
    custom: {
      title: 'Własne pomieszczenia',
      create: 'Dodaj własne pomieszczenie',
    },
  },
  create: {
    button: 'Utwórz sieć',
    success_description: 'Twoja sieć jest gotowa. Teraz dodaj pierwsze urządzenie.',
    error: {
      title: 'Sieć nie została utworzona',
      description: 'Telefon nie mógł zapisać sieci. Zwolnij miejsce i spróbuj ponownie.',
    },
  },
  share_error: {
    title: 'Sieć nie została udostępniona',
    description: 'Nie udało się udostępnić pliku. Zwolnij miejsce w telefonie i spróbuj ponownie.',
  },
  open_error: {
    title: 'Sieć nie została otwarta',
    description:
      'Nie udało się odczytać tej sieci. Jeśli ktoś ci ją udostępnił albo masz jej plik, zaimportuj ją ponownie.',
  },
};
