/**
 * Supplies the Czech wording for adding a device, from connecting through reading its details and
 * configuring it to naming it and choosing a room. Failures are split by stage, because the advice
 * differs: check distance and power, retry the configuration, or reset the device. The connection
 * checklist is a template literal, so its line breaks and dashes are part of the text and any
 * indentation would be too. The returning texts ask whether a device with a new identifier belongs
 * to the user. Keep their warning intact: a yes hands over the network's keys and covers all
 * devices returning at that moment.
 */
export default {
  title: 'Přidávání: {{deviceName}}',
  error_retry_button: 'Zkusit znovu',
  connection_error: {
    title: 'Chyba spojení',
    instructions: `Zkontrolujte prosím:
- Je telefon blízko zařízení? Držte ho v klidu.
- Má zařízení napájení?
- Je na baterie? Probuďte ho stiskem libovolného tlačítka.
- Bliká jeho LED pravidelně?`,
  },
  configuration_error: {
    title: 'Chyba konfigurace',
    instructions:
      'Nastavení se nepodařilo dokončit. Zkuste to prosím znovu. Pokud to nepomůže, resetujte zařízení.',
    unconfigured: 'Nastavení tohoto zařízení nebylo dokončeno. Zkuste to znovu, nebo zařízení smažte.',
  },
  v3: {
    naming: {
      placeholder: 'Název: {{deviceDefaultName}}',
      unique_warning_label: 'Zařízení s tímto názvem už existuje',
    },
    room: {
      title: 'Vyberte místnost',
      button: 'Přidat do sítě',
    },
  },
  device: {
    notification_complete: 'Zařízení přidáno',
  },
  loading: {
    step_1: 'Připojování k zařízení',
    step_2: 'Načítání informací o zařízení',
    step_3: 'Konfigurace zařízení',
    abort_alert: {
      title: 'Počkejte prosím',
      description:
        'Když teď skončíte, zařízení může přestat fungovat. Počkejte na dokončení a nechte aplikaci otevřenou.',
    },
  },
  provisioning_error: {
    title: 'Zařízení nebylo přidáno',
    instructions:
      'Zařízení se nepodařilo přidat do sítě. Držte telefon blízko něj a zkuste to znovu. Pokud to nepomůže, resetujte zařízení.',
  },
  returning: {
    title: 'Je to vaše zařízení?',
    description:
      'Zařízení {{deviceName}} je zřejmě zpět, ale hlásí se s novým označením. Odpovězte ano jen tehdy, když v okolí právě nikdo jiný nenastavuje zařízení: dostane klíče vaší sítě. Odpověď platí pro všechna zařízení, která se teď vracejí.',
    own: 'Ano, je moje',
    foreign: 'Ne',
    waiting: 'Čeká na vaši odpověď',
    waiting_hint: 'Zařízení je možná zpět. Řekněte, jestli je vaše, aby aplikace mohla pokračovat.',
  },
};
