/**
 * Slovak texts for adding a device to the network: connecting, reading its details, configuring,
 * then naming it and choosing a room. `connection_error.instructions` is a template literal, so
 * its line breaks are part of the message and its lines start at the margin; indenting them would
 * put spaces into the text. `returning` asks about a device that seems to be back under a new
 * identifier. Its description must keep saying that a yes hands over the network's keys and counts
 * for all devices now returning, since the user decides on that basis.
 */
export default {
  title: 'Pridávanie zariadenia',
  error_retry_button: 'Skúsiť znova',
  connection_error: {
    title: 'Chyba spojenia',
    instructions: `Skontrolujte, prosím:
- Je telefón blízko zariadenia? Držte ho pokojne.
- Má zariadenie napájanie?
- Má batériu? Zobuďte ho stlačením ľubovoľného tlačidla.
- Bliká jeho LED pravidelne?`,
  },
  configuration_error: {
    title: 'Chyba konfigurácie',
    instructions:
      'Nastavenie sa nepodarilo dokončiť. Skúste to, prosím, znova. Ak to nepomôže, resetujte zariadenie.',
    unconfigured: 'Nastavenie tohto zariadenia sa nedokončilo. Skúste to znova alebo zariadenie vymažte.',
  },
  v3: {
    naming: {
      placeholder: 'Názov: {{deviceDefaultName}}',
      unique_warning_label: 'Zariadenie s týmto názvom už existuje',
    },
    room: {
      title: 'Vyberte miestnosť',
      button: 'Pridať do siete',
    },
  },
  device: {
    notification_complete: 'Zariadenie je pridané',
  },
  loading: {
    step_1: 'Pripájanie k zariadeniu',
    step_2: 'Načítanie informácií o zariadení',
    step_3: 'Konfigurácia zariadenia',
    abort_alert: {
      title: 'Počkajte, prosím',
      description:
        'Ak teraz skončíte, zariadenie môže prestať fungovať. Počkajte na dokončenie a nechajte aplikáciu otvorenú.',
    },
  },
  provisioning_error: {
    title: 'Zariadenie sa nepridalo',
    instructions:
      'Zariadenie sa nepodarilo pridať do siete. Držte telefón blízko neho a skúste to znova. Ak to nepomôže, resetujte zariadenie.',
  },
  returning: {
    title: 'Je to vaše zariadenie?',
    description:
      'Zariadenie {{deviceName}} je zrejme späť, ale hlási sa s novým označením. Odpovedzte áno len vtedy, keď v okolí práve nikto iný nenastavuje zariadenie: dostane kľúče vašej siete. Odpoveď platí pre všetky zariadenia, ktoré sa teraz vracajú.',
    own: 'Áno, je moje',
    foreign: 'Nie',
    waiting: 'Čaká na vašu odpoveď',
    waiting_hint: 'Zariadenie je možno späť. Povedzte, či je vaše, aby aplikácia mohla pokračovať.',
  },
};
