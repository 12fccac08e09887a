/**
 * Collects the Italian texts for the cloud account: signing in, registering, linking voice
 * services and syncing networks. The l tags in the terms and privacy texts enclose the words meant
 * as a link, so a translation must keep them as a pair around those words. The client placeholder
 * lets one text serve several services: with Amazon Alexa, the button reads "Collega Amazon
 * Alexa". Under network_state, info covers a phone copy newer than the cloud's, and outdated a
 * cloud copy changed by another phone, where uploading replaces those changes. The delete text
 * warns of permanent loss because the phone lacks that version.
 */
export default {
  info: {
    title: 'Linvo Mesh Cloud',
    description:
      "Orvanta Linvo Cloud collega la tua rete a Internet con l'aiuto del Linvo Mesh Gateway: salva le tue reti e usa gli assistenti vocali.",
    login_button: 'Accedi',
    register_button: 'Registrati',
  },
  account: {
    email: 'E-mail',
    password: 'Password',
    logout: 'Esci',
    delete: {
      default: 'Elimina account',
      info: "Eliminando l'account si eliminano anche tutte le reti caricate.\nVuoi davvero continuare?",
    },
  },
  login: {
    or_social: 'oppure',
    forgot_password: 'Password dimenticata?',
    email: {
      title: 'E-mail',
      placeholder: 'E-mail',
      invalid: 'Indirizzo e-mail non valido',
    },
    with: {
      google: 'Accedi con Google',
      apple: 'Accedi con Apple',
    },
    password: {
      title: 'Password',
      login_button: 'Accedi',
    },
    error: {
      title: 'Accesso non riuscito.',
      network: 'Impossibile raggiungere il server di Linvo Mesh Cloud.',
      internal: "Si è verificato un errore durante l'accesso a Linvo Mesh Cloud.\nRiprova più tardi.",
      invalid_credentials: 'Nome utente o password errati.',
    },
  },
  registration: {
    terms: 'Accetto i <l>termini e le condizioni</l>',
    privacy: "Accetto l'<l>informativa sulla privacy</l>",
    title: 'Registrazione',
    info: 'Crea un account Linvo Mesh Cloud per controllare i tuoi dispositivi con un Linvo Mesh Gateway',
    register: 'Registrati',
    or_social: 'oppure',
    terms_title: 'Registrati',
    already_have_account: 'Se hai già un account, accedi.',
    login_instead: 'Accedi',
    error_title: 'Registrazione non riuscita',
    with: {
      google: 'Registrati con Google',
      apple: 'Registrati con Apple',
    },
    form_error: {
      already_registered: 'Esiste già un account con questo indirizzo e-mail',
      not_a_valid_email: "L'indirizzo e-mail non è valido",
      password: {
        too_short: 'La password è troppo corta (min. 8 caratteri).',
        found_in_breach: 'Questa password compare in una fuga di dati e non è ammessa.',
        too_similar: "La password è troppo simile all'indirizzo e-mail.",
      },
    },
  },
  overview: {
    title: 'Account Cloud Linvo',
    account_settings: 'Impostazioni account',
    backup_and_sync: 'Reti sincronizzate',
    connected_services: 'Servizi collegati',
  },
  oauth: {
    auth: {
      title: "Autenticazione dell'account",
    },
    consent: {
      title: "Autorizzazione a collegare l'account",
      info: "Ciao, l'applicazione {{application}} vuole accedere a Linvo Mesh Cloud per tuo conto e ti chiede il permesso di:",
      allow: 'Consenti',
      deny: 'Rifiuta',
      permissions: {
        offline: "Rinnovare l'accesso alla scadenza.",
        read: 'Leggere lo stato dei tuoi dispositivi.',
        write: 'Modificare lo stato dei tuoi dispositivi.',
        unknown: 'Permesso sconosciuto.',
      },
    },
    link: {
      title: "Collegamento dell'account",
      failed: 'Collegamento non riuscito',
      success: 'Account collegato',
      back: 'Indietro',
    },
  },
  backup_settings: {
    title: 'Backup e sincronizzazione',
    none: 'Nessuna rete ancora caricata sul tuo account.',
    no_networks: 'Nessuna rete ancora caricata sul tuo account.',
  },
  services: {
    alexa: 'Amazon Alexa',
    settings: {
      title: 'Servizi collegati',
      no_linked: 'Nessun servizio è collegato al tuo account.',
    },
  },
  service: {
    linked: '{{client}} è collegato',
    linked_alexa: 'Crea routine e controlla i tuoi dispositivi e le tue scene con la voce.',
    not: {
      linked: '{{client}} non è collegato',
      linked_alexa:
        "Collega i tuoi dispositivi all'assistente vocale Amazon Alexa. Crea routine e controlla i dispositivi con la voce.\n\nTi servono un account Amazon e l'app Alexa.",
    },
    button: {
      linked: 'Disattiva {{client}}',
      not_linked: 'Collega {{client}}',
    },
  },
  network_state: {
    uploading: 'Caricamento...',
    downloading: 'Download...',
    deleting: 'Eliminazione della rete...',
    update: {
      title: 'Salva le modifiche',
      info: 'La rete su questo telefono è più recente di quella nel cloud.',
      upload: 'Carica nel cloud',
      outdated:
        'Un altro telefono ha modificato questa rete nel cloud. Scarica le modifiche oppure carica di nuovo la tua rete per sostituirle.',
    },
    delete: {
      title: 'Eliminare {{name}} dal cloud?',
      gateway:
        'Il gateway di questa rete perderà la connessione al cloud e il controllo vocale non funzionerà più.',
      text: 'Questa versione della rete non è su questo telefono. Verrà eliminata per sempre.',
    },
    download: 'Scarica sul telefono',
  },
  password_update: {
    title: 'Cambia password',
    current_password: 'Password attuale',
    new_password: 'Nuova password',
    updated: 'Password cambiata',
    update: 'Cambia',
    error: 'Nome utente o password errati',
  },
  verification: {
    failed: "Non è stato possibile verificare l'account",
    title: "Verifica dell'account",
    code: 'Codice',
    verify: 'Verifica',
    hint: "Abbiamo inviato un codice al tuo indirizzo e-mail. Inseriscilo o apri il link nell'e-mail.",
  },
  failure: {
    offline: 'Linvo Mesh Cloud non è raggiungibile. Controlla la connessione a Internet e riprova.',
    other: 'Non ha funzionato. Riprova più tardi.',
    session_ended: 'Accedi di nuovo.',
  },
};
