/**
 * Swedish texts for locking the app with a PIN and for the notice shown when permission is
 * lacking. Setting a PIN takes two entries, `set` and then `repeat`; `mismatch` tells the user to
 * start over, while `entry.error` reports a wrong PIN. `kiosk.title` starts in lower case and
 * reads as the end of a phrase.
 */
export default {
  settings: {
    kiosk: {
      title: 'med PIN-kod',
    },
    pin: {
      entry: {
        error: 'Fel PIN-kod. Var god försök igen.',
        mismatch: 'De två PIN-koderna är olika. Börja om.',
      },
      unlock: {
        title: 'Låsa upp administratörsbehörigheter',
        description: 'Ange PIN-koden för att få administratörsbehörighet',
      },
      lock: {
        title: {
          set: 'Ställ in PIN-kod',
          repeat: 'Upprepa PIN-kod',
        },
        description: {
          set: 'Skapa en PIN-kod. Den behövs för att låsa upp appen igen.',
          repeat: 'Ange din PIN-kod igen.',
        },
      },
    },
    info: {
      description:
        'Låst läge skyddar ditt nätverk mot oönskade ändringar och låter dig bara styra dina enheter',
      header: 'Lås',
      activate: 'Aktivera',
    },
  },
  alert: {
    title: 'Behörighet saknas',
    description: 'Vill du få behörighet att låsa upp?',
    button: {
      cancel: 'Avbryt',
      go_to_settings: 'Inställningar',
    },
  },
};
