export default {
  management: {
    title: 'Gestire le reti',
    subtitle: 'Tutte le tue reti',
    description1: {
      title: 'Aprire, condividere e dimenticare reti',
      text: `Per vedere tutte le tue reti, apri le impostazioni e tocca **Esci**. Lì puoi aprirle, condividerle, archiviarle e dimenticarle.`,
    },
  },
  share: {
    title: 'Condividere la rete',
    subtitle: 'Usa la tua rete su più telefoni',
    description1: {
      title: 'Condividi la tua rete',
      text: `# Condividere una rete
Condividi la rete con tutte le persone che devono controllare i tuoi dispositivi.

1: Apri le impostazioni e tocca **Condividi**.
2: Scegli come inviare il file, per esempio per messaggio o e-mail.

# Aprire una rete condivisa
Tocca il file sull'altro telefono e aprilo con questa app.

## Se non funziona
Salva prima il file. Poi importalo come spiegato nella pagina **Creare/importare una rete Mesh**.

# Tenere aggiornati i telefoni
Una rete condivisa è una copia. Se in seguito aggiungi dispositivi o cambi gruppi, condividila di nuovo. Apri il nuovo file sull'altro telefono. L'app dice che cosa va perso se tocchi **Sostituisci** e che cosa viene conservato se tocchi **Unisci**. Se non vedi questo pulsante, tocca **Sostituisci**.

# Prima di cambiare telefono
Il backup del telefono non contiene le tue reti. Condividi prima ogni rete e apri il suo file sul nuovo telefono.`,
    },
  },
  backup: {
    title: 'Salvare le reti',
    subtitle: 'Tieni al sicuro le tue reti',
    description1: {
      title: 'File e cloud',
      text: `Condividi una rete e conserva il suo file in un posto sicuro. Una rete con un gateway è salvata anche nel tuo account Linvo Cloud.`,
    },
  },
  range: {
    title: 'Portata',
    subtitle: 'Fin dove arriva la tua rete',
    description1: {
      title: 'Ingrandisci la tua rete',
      text: `I dispositivi a corrente inoltrano i messaggi. Ognuno di loro ingrandisce la tua rete.`,
    },
  },
};
