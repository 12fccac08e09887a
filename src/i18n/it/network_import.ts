export default {
  qr: {
    loading_title: 'Download della rete',
    success_description: "La tua rete è stata scaricata ed è pronta all'uso",
    permissions: {
      title: 'Accesso alla fotocamera',
      description: "L'app ha bisogno della fotocamera per scansionare il codice QR di una rete.",
      description_extension: 'Puoi cambiare la scelta quando vuoi nelle impostazioni del telefono.',
    },
    scanner: {
      title: 'Scansiona il codice QR della rete',
      invalid_url: 'Questo codice QR non contiene una rete. Provane un altro.',
    },
    error: {
      download: {
        title: 'Download non riuscito',
        subtitle: 'Impossibile scaricare la rete. Controlla la connessione a Internet e riprova.',
      },
      import: {
        title: 'Importazione non riuscita',
        subtitle: 'La rete non è stata importata. Controlla il file o il codice QR e riprova.',
      },
    },
    abort_alert: {
      title: 'Attendi',
      description:
        "Se interrompi ora, la rete può diventare inutilizzabile. Attendi la fine dell'importazione e tieni aperta l'app.",
    },
  },
  incompatible_alert: {
    title: 'Rete non supportata',
    description:
      "Questa rete è stata creata con una versione più recente dell'app. Aggiorna l'app per usarla.",
    button: {
      update: 'Aggiorna app',
      cancel: 'Annulla',
    },
  },
  import: {
    loading_title: 'Importazione della rete',
    unlock_description: "L'app è bloccata. Inserisci il PIN per importare la rete.",
    success_description: "La tua rete è stata importata ed è pronta all'uso",
    left_out:
      'Una parte non è stata letta e manca. I dispositivi di questo elenco vanno ripristinati prima di poterli aggiungere di nuovo:',
  },
  replace_alert: {
    title: 'Sostituire la rete?',
    description:
      'Questa rete è già sul tuo telefono. Se la sostituisci, perdi tutte le modifiche fatte su questo telefono.',
    missing:
      'Questa rete è già sul tuo telefono, e solo il tuo telefono conosce: {{names}}.\nSe unisci le due reti, questo viene conservato e tutto il resto viene ripreso dalla nuova rete. Se sostituisci la rete, questo va perso e i dispositivi di questo elenco vanno ripristinati prima di poterli aggiungere di nuovo.',
    returning:
      'Eliminato sul tuo telefono, ma ancora presente nella nuova rete: {{names}}.\nSe sostituisci la rete, ritorna. Se unisci le due reti, resta eliminato.',
    ending:
      'Va perso in ogni caso, perché richiede una scena che è stata eliminata nella nuova rete: {{names}}.',
    clash:
      '{{here}} e {{there}} hanno lo stesso indirizzo e reagirebbero sempre insieme. Scegli «Annulla», elimina {{here}} su questo telefono e poi apri di nuovo il file.',
    left: 'Secondo la nuova rete, questi dispositivi sono stati eliminati o aggiunti di nuovo: {{names}}.\nSe non è vero, scegli «Annulla», altrimenti il tuo telefono non potrà più controllarli.',
    replace: 'Sostituisci',
    combine: 'Unisci',
  },
  error: {
    stranger: {
      title: "È un'altra rete",
      subtitle:
        "Si presenta come {{name}}, ma le sue chiavi non corrispondono ai tuoi dispositivi. {{name}} resta com'è.",
    },
    version: {
      title: 'Versione non supportata',
      subtitle: `Questa rete è stata creata con una versione più recente dell'app. Aggiorna l'app, poi importa di nuovo la rete.

Versione della rete: {{version}}
Versione massima supportata: {{maxSupportedVersion}}`,
    },
  },
};
