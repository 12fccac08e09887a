/**
 * Swedish texts for choosing what lamps do when power returns: stay off, switch on, resume their
 * last state or start in a state of their own. The choice applies to devices added from now on, so
 * separate texts offer to carry it over to existing ones and report that run device by device. It
 * ends in one of two messages, the second naming in {{names}} the devices left unchanged. Two
 * instructions quote button labels: default.update repeats default.button_update, and
 * info.description repeats default.button. Change a label and its quotation together, or users
 * will look for a button that does not exist.
 */
export default {
  header: 'Beteende efter strömavbrott',
  configured: 'Konfigurerade enheter',
  failed: 'Misslyckades',
  not_supported: 'Den här enheten har inga inställningar för strömavbrott.',
  not_supported_short: 'Stöds inte',
  turn: {
    off: {
      title: 'Av',
      description: 'Lamporna förblir släckta',
    },
    on: {
      title: 'På',
      description: 'Lamporna tänds',
    },
  },
  alert: {
    title: 'Ändra dina befintliga lampor också?',
    description: 'I ett stort nätverk kan det ta en stund.',
    later: 'Senare',
    now: 'Nu',
  },
  remember: {
    title: 'Senaste läget',
    description: 'Lamporna återgår till sitt senaste läge',
  },
  default: {
    title: 'Eget läge',
    subtitle: 'Lamporna startar så som du har ställt in dem',
    button: 'Ställ in för alla enheter',
    update: 'Tryck på "Använd nuvarande inställningar" för att lampan ska starta som den är inställd nu',
    button_update: 'Använd nuvarande inställningar',
    description: {
      title: 'Eget läge',
      description:
        'Du kan också bestämma hur en lampa startar. Gör det för varje lampa för sig: öppna lampans sida och sedan dess inställningar.',
    },
  },
  info: {
    title: 'Standard efter strömavbrott',
    description:
      'Inställningen gäller för enheter som du lägger till från och med nu. Tryck på "Ställ in för alla enheter" för att ändra dina befintliga enheter.',
  },
  process: {
    title: 'Uppdaterar beteendet efter strömavbrott',
    done: 'Beteendet efter strömavbrott har uppdaterats',
    info: 'Inställningen gäller nu för alla enheter i ditt nätverk',
    info_without: 'Inställningen gäller nu för alla enheter som stöder den. Utan ändring: {{names}}',
    description: 'Konfigurerar {{deviceName}}',
  },
};
