export default {
  title: 'Aktualizacja urządzenia',
  search: 'Szukanie urządzenia',
  successful: 'Aktualizacja udana',
  failure: 'Aktualizacja nie powiodła się',
  location: 'Podejdź do urządzenia',
  time: 'Poczekaj na aktualizację',
  procedure_overview: 'Jak to działa',
  search_hint: 'Poczekaj, aż się połączy',
  successful_hint: 'Możesz już korzystać z urządzenia',
  failure_hint: 'Urządzenie nie zostało zaktualizowane. Spróbuj ponownie.',
  toast_progress: 'Aktualizowanie...',
  location_hint: 'Tu jest twoje urządzenie: ',
  time_hint:
    'Trwa to około dwóch minut. W tym czasie urządzenie może gasnąć i się zapalać, i nie reaguje. Nie zamykaj aplikacji.',
  news: {
    title: 'Co nowego',
    hint: 'Wersja {{to}} zastąpi wersję {{from}}, a urządzenie będzie działać pewniej. Jego ustawienia się nie zmienią.',
  },
  prepare: {
    title: 'Przygotowanie urządzenia',
    hint: 'Urządzenie samo przejdzie w tryb aktualizacji',
  },
  found: {
    title: 'Znaleziono urządzenie',
    hint: 'Zostań blisko urządzenia',
    unknown_name: 'Nieznane urządzenie',
  },
  execute: {
    title: 'Aktualizacja oprogramowania',
    bootloader: 'Aktualizacja oprogramowania bazowego',
    hint: 'Poczekaj, aż oprogramowanie się zaktualizuje',
    bootloader_hint: 'Poczekaj, aż oprogramowanie bazowe się zaktualizuje',
  },
  placeholder: {
    title: 'Nie znaleziono urządzeń',
    description: 'W pobliżu nie ma żadnych urządzeń.',
  },
  complete_multiple: {
    room: 'Gotowe!',
    button: 'Gotowe',
    room_hint: 'Wszystko aktualne: {{room}}',
    battery: {
      devices: 'Urządzenia na baterie',
      devices_hint: 'Zaktualizowano: {{done}} z {{total}}',
    },
    power: {
      devices: 'Urządzenia ze stałym zasilaniem',
    },
  },
  fast: {
    successful: 'Już aktualne',
    successful_hint: 'Urządzenie ma najnowsze oprogramowanie',
  },
  restore: {
    config: 'Przywracanie konfiguracji',
    config_hint: 'Urządzenie odzyska poprzednią konfigurację',
  },
  migrate: {
    config: 'Aktualizacja konfiguracji',
    config_hint: 'Konfiguracja zostanie dopasowana do nowego oprogramowania',
  },
  total: {
    title: 'Bieżący krok',
    progress: 'Łączny postęp: {{percent}}',
    label: 'Zaktualizowane urządzenia: {{done}} z {{total}}',
    update: {
      prepare_step: 'Przygotowanie urządzenia',
      bootloader_step: 'Aktualizacja oprogramowania bazowego',
      firmware_step: 'Aktualizacja oprogramowania',
    },
  },
  battery_label: {
    title: 'Urządzenia na baterie',
    description:
      'Nie pozwól urządzeniu zasnąć: trzymaj jeden z jego przycisków, aż aktualizacja się zakończy.',
  },
  button: {
    start: 'Rozpocznij aktualizację',
  },
  provisioning: {
    title: 'Wymagana aktualizacja',
    subtitle: 'Zaktualizuj urządzenie teraz, aby działało w twojej sieci dobrze i niezawodnie.',
    button: 'Zaktualizuj urządzenie',
  },
  settings: {
    title: 'Urządzenia w trybie aktualizacji',
  },
  loading: {
    title: 'Aktualizowanie urządzenia',
    step1: 'Łączenie z urządzeniem',
    step2: 'Aktualizowanie urządzenia',
    step3: 'Sprawdzanie aktualizacji',
  },
  success: {
    title: 'Aktualizacja zakończona!',
    description: 'Urządzenie zostało zaktualizowane',
  },
};
