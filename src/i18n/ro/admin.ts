export default {
  settings: {
    kiosk: {
      title: 'cu PIN',
    },
    pin: {
      entry: {
        error: 'PIN greșit. Te rugăm să încerci din nou.',
        mismatch: 'Cele două PIN-uri sunt diferite. Ia-o de la început.',
      },
      unlock: {
        title: 'Deblocare drepturi de administrator',
        description: 'Introdu codul PIN ca să deblochezi drepturile de administrator',
      },
      lock: {
        title: {
          set: 'Setează PIN',
          repeat: 'Repetă PIN',
        },
        description: {
          set: 'Creează un PIN cu care vei debloca din nou aplicația.',
          repeat: 'Introdu PIN-ul încă o dată.',
        },
      },
    },
    info: {
      description:
        'Modul blocat îți protejează rețeaua de schimbări nedorite și îți permite doar să controlezi dispozitivele',
      header: 'Blochează',
      activate: 'Activează',
    },
  },
  alert: {
    title: 'Drepturi insuficiente',
    description: 'Vrei să obții dreptul de deblocare?',
    button: {
      cancel: 'Anulează',
      go_to_settings: 'Setări',
    },
  },
};
