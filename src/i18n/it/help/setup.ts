export default {
  device_placement: {
    title: 'Posizionare bene il dispositivo',
    description1: {
      text: `# Posizionare bene il dispositivo
I tuoi dispositivi comunicano via radio. Quanto bene ci riescono dipende da dove li metti.

- Tieni ogni dispositivo vicino a un altro a corrente: nella stessa stanza o in quella accanto.
- Evita metallo, specchi e cemento spesso nel mezzo. Non installare dispositivi in un armadio di metallo chiuso.
- Tieni i dispositivi lontani da router WiFi e forni a microonde.
- Una stanza è lontana da tutte le altre? Metti a metà strada un dispositivo a corrente. Inoltra i messaggi.

_Suggerimento_: Prima di fissare un dispositivo, aggiungilo alla rete e provalo nel suo posto definitivo.

# Se un dispositivo risponde lentamente
Spostalo un po', oppure aggiungi un dispositivo a corrente tra lui e il successivo. Ne parla la pagina **Portata**.`,
    },
  },
  setup_order: {
    title: 'Ordine di installazione',
    description1: {
      text: `# Ordine di installazione
L'ordine più rapido è:

1: Crea una rete e scegli le sue stanze.
2: Aggiungi tutti i dispositivi a corrente, come luci e box. Rendono la rete più grande e affidabile.
3: Apri i box e scegli quali dispositivi sono collegati.
4: Crea gruppi per le luci che vanno insieme.
5: Aggiungi interruttori, telecomandi e sensori e scegli che cosa controllano.
6: Crea scene per le tue atmosfere preferite.
7: Apri la **Panoramica** e segui la lista di controllo.
8: Tocca **Concludi l'installazione** per condividere la rete o usarla tu.`,
    },
  },
  setup_mode: {
    title: 'Modalità installazione',
    description1: {
      text: `# Modalità installazione
L'app ha due modalità. Passi dall'una all'altra in cima alle impostazioni.

**La modalità installazione** serve a costruire una rete: aggiungi dispositivi, mettili in stanze e gruppi e scegli che cosa controllano gli interruttori. La panoramica mostra che cosa resta da fare.

**La modalità controllo** è per ogni giorno: i preferiti e le stanze sono nella pagina iniziale e i programmi accendono e spengono le luci da soli.

Puoi cambiare quando vuoi. Dispositivi e impostazioni restano come sono.`,
    },
  },
  network_create: {
    title: 'Creare/importare una rete Mesh',
    description1: {
      text: `# Creare una rete
1: Apri le impostazioni e tocca **Esci**. Ora vedi tutte le tue reti.
2: Tocca **Aggiungi rete** o il segno più, poi **Crea rete**.
3: Dai un nome alla rete.
4: Scegli le stanze che ti servono. Puoi aggiungerne altre più tardi.
5: Tocca **Crea rete** o **Crea**.

# Importare una rete
1: Apri le impostazioni e tocca **Esci**. Ora vedi tutte le tue reti.
2: Tocca **Aggiungi rete** o il segno più.
3: Hai un file? Tocca **Importa rete** e scegli il file .linvo. Hai un codice QR? Tocca **Scansiona codice QR**.

Puoi anche toccare un file .linvo nei tuoi messaggi e aprirlo con questa app.`,
    },
  },
  room: {
    title: 'Creare una stanza',
    description1: {
      text: `# Creare una stanza
Le stanze tengono in ordine i dispositivi, e puoi controllare insieme tutte le luci di una stanza.

1: Apri le impostazioni e passa alla modalità installazione.
2: Tocca **Impostazioni di rete**, poi **Stanze**.
3: Tocca **Aggiungi stanza** o il segno più.
4: Inserisci un nome e scegli un'icona.
5: Tocca **Crea stanza** o **Fatto**.

Puoi creare una stanza anche mentre aggiungi un dispositivo.

# Cambiare o eliminare una stanza
Apri la stanza e usa il menu in alto per rinominarla, spostare i suoi dispositivi o eliminarla. Ogni rete conserva almeno una stanza.`,
    },
  },
  led_status: {
    title: 'LED di stato dei dispositivi',
    description1: {
      text: `# LED di stato dei dispositivi
Molti dispositivi hanno un piccolo LED che mostra che cosa stanno facendo.

- **Il LED lampeggia regolarmente:** il dispositivo aspetta di essere aggiunto a una rete.
- **Il LED non lampeggia:** forse il dispositivo fa già parte di una rete, oppure non ha corrente.

Il significato di altri segnali dipende dal dispositivo. Lo trovi nel suo manuale.

# Quale dispositivo è?
Vedi più dispositivi nell'elenco quando ne aggiungi uno? Tocca l'icona all'inizio di una riga. Il dispositivo ti mostra allora qual è, per esempio lampeggiando. Tocca di nuovo l'icona per fermarlo.`,
    },
  },
  device_add: {
    title: 'Aggiungere un dispositivo',
    description1: {
      text: `# Aggiungere un dispositivo
1: Dai corrente al dispositivo e restagli vicino.
2: Passa alla modalità installazione, apri la scheda **Dispositivi** e tocca **Aggiungi dispositivo** o il segno più.
3: Attendi che il dispositivo appaia nell'elenco, poi toccalo.
4: Dagli un nome e scegli la sua stanza.
5: Tocca **Aggiungi alla rete** o **Aggiungi** e attendi che l'app abbia finito. Tieni aperta l'app.

Per i dispositivi a batteria: tieni premuto un pulsante quando l'app ti chiede di risvegliare il dispositivo.

# Il dispositivo non è nell'elenco?
- Controlla che abbia corrente e che il Bluetooth sia attivo.
- Avvicinati e tocca **Cerca di nuovo**.
- Il dispositivo era già in uso? Forse fa ancora parte di un'altra rete. Ripristinalo prima, come spiegato nella pagina **Ripristinare un dispositivo**.

# L'aggiunta non è riuscita?
Tocca **Riprova**. Se non basta, ripristina il dispositivo e ricomincia.`,
    },
  },
  device_configure: {
    title: 'Configurare un dispositivo',
    description1: {
      text: `# Configurare un dispositivo
La maggior parte delle luci funziona appena l'hai aggiunta. Alcuni dispositivi devono saperne di più. Passa alla modalità installazione e apri la scheda **Dispositivi**.

- **Box:** apri il box e tocca **Aggiungi dispositivi**. Scegli che cosa è collegato a ogni porta.
- **Interruttori da parete:** apri l'interruttore e tocca **Configurazione rapida**. Scegli che cosa controlla.
- **Telecomandi e sensori:** apri il dispositivo e tocca **Collega**. Scegli che cosa controlla.
- **Gateway:** segui i passi della pagina **Gateway e Amazon Alexa**.

La lista di controllo nella **Panoramica** mostra quali sensori non sono ancora collegati.

# Cambiare in seguito
Apri il dispositivo e usa il menu in alto. Lì puoi rinominare il dispositivo, spostarlo in un'altra stanza, aprire le sue impostazioni o, per i box, toccare **Riconfigura**.`,
    },
  },
  device_reset: {
    title: 'Ripristinare un dispositivo',
    description1: {
      text: `# Ripristinare un dispositivo
Un dispositivo può far parte di una sola rete. Ripristinalo prima di aggiungerlo a un'altra.

# Il dispositivo è nella tua rete
1: Passa alla modalità installazione e apri la scheda **Dispositivi**.
2: Apri il dispositivo e il menu in alto.
3: Tocca **Elimina** e conferma.

L'app rimuove il dispositivo e lo ripristina. Senza connessione alla tua rete puoi solo dimenticare il dispositivo. In quel caso devi ripristinarlo tu.

# Il dispositivo è in un'altra rete
1: Apri le impostazioni e passa alla modalità installazione.
2: Tocca **Impostazioni per esperti**, poi **Ripristina con l'app**.
3: Togli e ridai corrente al dispositivo.
4: Attendi che sia nell'elenco da almeno tre secondi, poi toccalo.

Per i dispositivi a batteria: tieni premuto un pulsante finché il dispositivo non è ripristinato.

# Ripristinare a mano
Molti dispositivi hanno un pulsante di ripristino. Il manuale del dispositivo mostra dov'è e per quanto tempo premerlo.`,
    },
  },
  device_ota: {
    title: 'Aggiornare il firmware',
    description1: {
      text: `# Aggiornare il firmware
Gli aggiornamenti portano nuove funzioni e rendono i dispositivi più affidabili. L'app li contiene già, quindi non devi scaricare nulla.

1: Passa alla modalità installazione, apri la **Panoramica** e tocca **Aggiorna firmware**.
2: Scegli una stanza, vacci e tocca **Ci sono**.
3: Tocca un dispositivo per aggiornarlo. Restagli vicino e tieni aperta l'app.

Per aggiornare un solo dispositivo, aprilo e apri il suo menu. Tocca **Impostazioni**, **Versione firmware** e poi **Aggiorna**.

Per i dispositivi a batteria: tieni premuto uno dei pulsanti fino alla fine dell'aggiornamento.

# L'aggiornamento non è riuscito?
Prima riprova. Se il dispositivo non risponde più, mettilo in modalità aggiornamento:

1: Apri le impostazioni in modalità installazione e tocca **Impostazioni per esperti**, poi **Modalità aggiornamento con l'app**.
2: Togli e ridai corrente al dispositivo.
3: Attendi che sia nell'elenco da almeno tre secondi, poi toccalo.
4: Si apre l'elenco **Dispositivi in modalità aggiornamento**. Tocca lì il dispositivo per aggiornarlo.`,
    },
  },
  migration: {
    title: "Migrazione dall'app 1.x alla 2.x",
    description1: {
      text: `# Migrazione dall'app 1.x alla 2.x
Nelle reti della prima app tutti i dispositivi hanno bisogno di un aggiornamento. L'app lo fa stanza per stanza.

1: Condividi la rete dalla vecchia app e importala in questa.
2: Passa alla modalità installazione, apri la **Panoramica** e tocca **Aggiorna firmware**.
3: Scegli una stanza, vacci e tocca **Ci sono**.
4: Tocca **Aggiorna tutto**, oppure un dispositivo dopo l'altro. L'app ti dice quando bisogna risvegliare un interruttore.

Per ogni dispositivo l'app legge le impostazioni, lo ripristina, aggiorna il firmware e recupera le impostazioni per quanto possibile. Ci vogliono fino a due minuti per dispositivo.

**Importante:** una volta iniziato, non usare più la vecchia app per questa rete. Chiudila su tutti i telefoni.

# Se qualcosa va storto
- Resta vicino al dispositivo e riprova.
- Se un dispositivo continua a dare errore, ripristinalo, aggiungilo di nuovo e reimpostalo.

# Non è ancora il momento?
Puoi comunque controllare i dispositivi con questa app. Per cambiare qualcosa nella rete, concludi prima la migrazione.`,
    },
  },
  compatibility: {
    title: 'Compatibilità',
    description1: {
      text: `# Compatibilità
L'app funziona con i dispositivi Orvanta per Linvo Mesh e con alcuni dispositivi di altri produttori:

- **Jung:** interruttori da parete, prese e sensori di movimento JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, luci LSC e R One
- **Steinel:** luci e sensori con Bluetooth Mesh
- **Ledvance:** presa Bluetooth Mesh
- **Kesseboehmer:** ferramenta per ante a ribalta Plindo
- **EnOcean:** interruttori Bluetooth con uno o due bilancieri

La pagina **Sistemi operativi supportati** ti dice quali telefoni puoi usare.`,
    },
  },
};
