/**
 * Supplies the Romanian texts for how lights behave after a power cut: stay off, switch on, return
 * to the last state, or use a custom state. Two texts quote button labels word for word, so each
 * pair must be changed together: default.update quotes button_update, and info.description quotes
 * default.button. The info text says the choice applies to devices added from now on, which is why
 * changing existing ones is offered separately. When some devices do not support the setting,
 * info_without lists them by name.
 */
export default {
  header: 'După o pană de curent',
  configured: 'Dispozitive configurate',
  failed: 'Dispozitive cu erori',
  not_supported: 'Acest dispozitiv nu are setări pentru pene de curent.',
  not_supported_short: 'Neacceptat',
  turn: {
    off: {
      title: 'Oprit',
      description: 'Luminile rămân stinse',
    },
    on: {
      title: 'Pornit',
      description: 'Luminile se aprind',
    },
  },
  alert: {
    title: 'Schimbi și luminile existente?',
    description: 'Într-o rețea mare, poate dura puțin.',
    later: 'Mai târziu',
    now: 'Acum',
  },
  remember: {
    title: 'Ultima stare',
    description: 'Luminile revin la ultima stare',
  },
  default: {
    title: 'Stare proprie',
    subtitle: 'Luminile se aprind așa cum le-ai setat',
    button: 'Setează pentru toate dispozitivele',
    update: 'Atinge „Folosește setările actuale” ca lumina să se aprindă așa cum este acum',
    button_update: 'Folosește setările actuale',
    description: {
      title: 'Stare proprie',
      description:
        'Poți stabili și cum se aprinde o lumină. Fă asta pentru fiecare în parte: deschide pagina luminii, apoi setările ei.',
    },
  },
  info: {
    title: 'Implicit după o pană de curent',
    description:
      'Această setare este valabilă pentru dispozitivele pe care le adaugi de acum încolo. Ca să le schimbi pe cele existente, atinge „Setează pentru toate dispozitivele”.',
  },
  process: {
    title: 'Se actualizează setarea pentru pene de curent',
    done: 'Setarea pentru pene de curent este actualizată',
    info: 'Setarea este valabilă pentru toate dispozitivele din rețeaua ta',
    info_without:
      'Setarea este valabilă pentru toate dispozitivele care o acceptă. Fără schimbare: {{names}}',
    description: 'Configurare: {{deviceName}}',
  },
};
