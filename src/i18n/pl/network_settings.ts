export default {
  suggestions: 'Propozycje',
  new_title: 'Nowa sieć',
  suggestion_back: ' (sieć)',
  forget_button: 'Zapomnij sieć',
  forget: {
    only_one: 'To jedyna sieć w tym telefonie. Najpierw dodaj inną.',
    title: 'Zapomnieć sieć?',
    description: 'Sieć zostanie usunięta z tego telefonu.',
    success: 'Sieć została usunięta z tego telefonu',
    error: {
      title: 'Sieć nie została usunięta',
      description: 'Nie udało się odczytać sieci i nadal jest w telefonie. Spróbuj ponownie.',
    },
    description_extended:
      'Jeśli zapomnisz sieć „{{name}}”, zniknie ona z tego telefonu i nie będzie można z niego sterować jej urządzeniami. Aby ją zachować, najpierw ją udostępnij.',
    button: {
      cancel: 'Anuluj',
      confirm: 'Zapomnij',
    },
  },
  firmware_section: {
    title: 'Wersja oprogramowania',
    some: {
      outdated: 'Niektóre urządzenia wymagają aktualizacji',
      outdated_description: 'Zaktualizuj je do wersji {{version}}, aby używać wszystkich funkcji',
    },
    all_updated: {
      title: 'Wszystkie urządzenia są aktualne',
      description: 'Używasz Orvanta Linvo Mesh w wersji {{version}}',
    },
  },
  assistant: {
    section_title: 'Asystent optymalizacji',
    done: {
      title: 'Twoja sieć jest zoptymalizowana',
      hint: 'Nie ma już nic do poprawienia',
    },
    optimize: {
      title: 'Zoptymalizuj swoją sieć',
      hint: 'Dostępne są lepsze ustawienia połączenia',
      button: 'Optymalizuj',
    },
  },
  manual: {
    bootloader_update_title: 'Zaktualizuj oprogramowanie bazowe urządzeń',
    resettable_title: 'Wyszukaj urządzenia, które można zresetować',
    update_title: 'Wyszukaj urządzenia w trybie aktualizacji',
  },
  input: {
    name_label: 'Nazwa sieci',
    location: {
      label: 'Miejsce',
      placeholder: 'Na przykład Dom',
    },
  },
  transmit: {
    count: 'Transmisje w sieci: {{transmitCount}}',
    interval: 'Interwał transmisji w sieci: {{interval}}',
    button: 'Ustaw transmisję w sieci',
  },
  relay: {
    count: 'Ponowne przekazania: {{relayCount}}',
    interval: 'Interwał ponownych przekazań: {{interval}}',
    button: 'Ustaw przekazywanie',
  },
  archive: {
    title: 'Archiwizuj',
  },
  unarchive: {
    title: 'Przywróć z archiwum',
  },
};
