/**
 * Supplies the Polish texts for the cloud account, from registration, login and verification to
 * network backup and voice assistant linking. The <l> tags in the two consent sentences mark the
 * words that act as a link, so they must stay paired around them. For backups, update.info covers
 * a phone copy newer than the cloud, where uploading is enough; outdated covers a change made by
 * another phone, where uploading again replaces that change. The OAuth consent lists access rights
 * one by one, with unknown as the wording for a right that has no text of its own. The minimum of
 * 8 password characters is written out, so it must match the limit being enforced.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      'Chmura Orvanta Linvo Cloud daje twojej sieci nowe możliwości: połącz ją z internetem, twórz kopie zapasowe i dodaj asystentów głosowych przez Linvo Mesh Gateway.',
    login_button: 'Zaloguj się',
    register_button: 'Rejestracja',
  },
  account: {
    email: 'E-mail',
    password: 'Hasło',
    logout: 'Wyloguj',
    delete: {
      default: 'Usuń konto',
      info: 'Usunięcie konta usunie też wszystkie przesłane sieci.\nCzy na pewno chcesz kontynuować?',
    },
  },
  login: {
    or_social: 'lub',
    forgot_password: 'Zapomniałeś hasła?',
    email: {
      title: 'E-mail',
      placeholder: 'E-mail',
      invalid: 'To nie jest prawidłowy adres e-mail',
    },
    with: {
      google: 'Zaloguj się przez Google',
      apple: 'Zaloguj się przez Apple',
    },
    password: {
      title: 'Hasło',
      login_button: 'Zaloguj się',
    },
    error: {
      title: 'Logowanie nie powiodło się.',
      network: 'Serwer chmury Linvo Mesh jest nieosiągalny.',
      internal: 'Podczas logowania do serwera chmury Linvo Mesh wystąpił błąd.\nSpróbuj ponownie później.',
      invalid_credentials: 'Błędna nazwa użytkownika lub hasło.',
    },
  },
  registration: {
    terms: 'Akceptuję <l>warunki</l>',
    privacy: 'Akceptuję <l>politykę prywatności</l>',
    title: 'Rejestracja',
    info: 'Utwórz konto Linvo Mesh Cloud, aby sterować urządzeniami przez Gateway Linvo Mesh',
    register: 'Zarejestruj się',
    or_social: 'lub',
    terms_title: 'Rejestracja',
    already_have_account: 'Jeśli masz już konto, zaloguj się.',
    login_instead: 'Zaloguj się',
    error_title: 'Rejestracja nie powiodła się',
    with: {
      google: 'Zarejestruj się przez Google',
      apple: 'Zarejestruj się przez Apple',
    },
    form_error: {
      already_registered: 'Konto z tym adresem e-mail już istnieje',
      not_a_valid_email: 'Podany adres nie jest prawidłowym adresem e-mail',
      password: {
        too_short: 'Hasło jest za krótkie (min. 8 znaków).',
        found_in_breach: 'To hasło znalazło się w wycieku danych i nie można go użyć.',
        too_similar: 'Hasło jest zbyt podobne do adresu e-mail.',
      },
    },
  },
  overview: {
    title: 'Konto Linvo Cloud',
    account_settings: 'Ustawienia konta',
    backup_and_sync: 'Zsynchronizowane sieci',
    connected_services: 'Połączone usługi',
  },
  oauth: {
    auth: {
      title: 'Uwierzytelnianie konta',
    },
    consent: {
      title: 'Zgoda na połączenie kont',
      info: 'Cześć, aplikacja {{application}} chce uzyskać dostęp do Linvo Mesh Cloud w twoim imieniu i wymaga przyznania dostępu do:',
      allow: 'Zezwalam',
      deny: 'Odmawiam',
      permissions: {
        offline: 'Odnawianie dostępu po wygaśnięciu.',
        read: 'Odczyt stanu twoich urządzeń.',
        write: 'Zmiana stanu twoich urządzeń.',
        unknown: 'Nieznane uprawnienie.',
      },
    },
    link: {
      title: 'Stan połączenia kont',
      failed: 'Łączenie nie powiodło się',
      success: 'Konto zostało połączone',
      back: 'Wróć',
    },
  },
  backup_settings: {
    title: 'Kopia zapasowa i synchronizacja',
    none: 'Na twoim koncie nie ma jeszcze żadnych sieci.',
    no_networks: 'Na twoim koncie nie ma jeszcze żadnych sieci.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Połączone usługi',
      no_linked: 'Z twoim kontem nie są połączone żadne usługi.',
    },
  },
  service: {
    linked: '{{client}} jest połączony',
    linked_alexa: 'Twórz automatyzacje i steruj urządzeniami i scenami za pomocą głosu.',
    not: {
      linked: '{{client}} nie jest połączony',
      linked_alexa:
        'Połącz swoje urządzenia z wirtualną asystentką Amazon Alexa. Twórz automatyzacje i steruj urządzeniami za pomocą głosu.\n\nPotrzebujesz do tego konta Amazon i zainstalowanej aplikacji Alexa.',
    },
    button: {
      linked: 'Dezaktywuj {{client}}',
      not_linked: 'Połącz {{client}}',
    },
  },
  network_state: {
    uploading: 'Przesyłanie...',
    downloading: 'Pobieranie...',
    deleting: 'Usuwanie sieci...',
    update: {
      title: 'Zapisz zmiany w kopii',
      info: 'Sieć w telefonie jest nowsza niż jej kopia w chmurze.',
      upload: 'Prześlij do chmury',
      outdated:
        'Inny telefon zmienił tę sieć w chmurze. Pobierz zmiany albo prześlij sieć ponownie, aby je zastąpić.',
    },
    delete: {
      title: 'Usunąć sieć {{name}} z chmury?',
      gateway: 'Bramka tej sieci straci połączenie z chmurą, a sterowanie głosem przestanie działać.',
      text: 'Tej wersji sieci nie ma w tym telefonie. Zostanie trwale usunięta.',
    },
    download: 'Pobierz na telefon',
  },
  password_update: {
    title: 'Zmień hasło',
    current_password: 'Obecne hasło',
    new_password: 'Nowe hasło',
    updated: 'Hasło zostało zmienione',
    update: 'Zmień',
    error: 'Błędna nazwa użytkownika lub hasło',
  },
  verification: {
    failed: 'Nie udało się zweryfikować konta',
    title: 'Weryfikacja konta',
    code: 'Kod',
    verify: 'Zweryfikuj',
    hint: 'Na twój adres e-mail wysłaliśmy kod. Wpisz go lub otwórz link z wiadomości.',
  },
  failure: {
    offline: 'Linvo Mesh Cloud jest nieosiągalna. Sprawdź połączenie z internetem i spróbuj ponownie.',
    other: 'To się nie udało. Spróbuj ponownie później.',
    session_ended: 'Zaloguj się ponownie.',
  },
};
