/**
 * Provides the Italian texts for locking the app with a PIN and unlocking administrator rights
 * again. Setting a PIN takes two passes, set and then repeat; if the two entries differ, the
 * mismatch text sends the user back to the start, whereas the error text for a wrong PIN only asks
 * for another try. The alert texts offer a way to the settings when rights are missing.
 */
export default {
  settings: {
    kiosk: {
      title: 'con PIN',
    },
    pin: {
      entry: {
        error: 'PIN errato. Riprova.',
        mismatch: 'I due PIN sono diversi. Ricomincia da capo.',
      },
      unlock: {
        title: 'Sblocca',
        description: 'Inserisci il PIN per sbloccare i diritti di amministratore',
      },
      lock: {
        title: {
          set: 'Imposta PIN',
          repeat: 'Ripeti PIN',
        },
        description: {
          set: "Crea un PIN. Ti servirà per sbloccare di nuovo l'app.",
          repeat: 'Reinserisci il PIN',
        },
      },
    },
    info: {
      description:
        'La modalità bloccata protegge la tua rete da modifiche involontarie e permette solo di controllare i dispositivi',
      header: 'Blocca',
      activate: 'Attiva',
    },
  },
  alert: {
    title: 'Diritti mancanti',
    description: 'Vuoi sbloccare i diritti di amministratore?',
    button: {
      cancel: 'Annulla',
      go_to_settings: 'Impostazioni',
    },
  },
};
