import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Stanze',
    description1: {
      text: `# Stanze
Ogni dispositivo fa parte di una stanza. In modalità controllo, la pagina iniziale mostra le tue stanze: tocca l'icona di una stanza per accendere o spegnere tutte le sue luci, oppure apri la stanza per regolarle.

# Mettere un dispositivo in un'altra stanza
1: Passa alla modalità installazione e apri la scheda **Dispositivi**.
2: Apri il dispositivo e il menu in alto.
3: Tocca **Sposta in un'altra stanza** e scegli la stanza.

Per spostare più dispositivi insieme, apri le impostazioni in modalità installazione. Tocca **Impostazioni di rete**, poi **Stanze**. Apri la stanza e scegli **Sposta dispositivi** nel suo menu.

Come aggiungere una stanza è spiegato nella pagina **Creare una stanza**.

# Preferiti
I tuoi gruppi, scene e dispositivi preferiti sono nella pagina iniziale. Per aggiungerne uno, passa alla modalità controllo, aprilo e tocca la stella in alto. Tocca di nuovo la stella per toglierlo.`,
    },
  },
  groups: {
    title: 'Gruppi',
    description1: {
      text: `# Gruppi
Con un gruppo controlli più dispositivi insieme, anche in stanze diverse. Un dispositivo può far parte di più gruppi.

1: Apri la scheda **Gruppi** e tocca **Crea gruppo** o il segno più.
2: Scegli i dispositivi.
3: Dai al gruppo un nome e un'icona.
4: Tocca **Crea gruppo** o **Aggiungi** e attendi che il gruppo sia salvato sui suoi dispositivi.

# Cambiare un gruppo
Apri il gruppo e il suo menu. **Rinomina** cambia il nome e l'icona, **Modifica** i dispositivi.

# Non puoi scegliere un dispositivo?
Ogni dispositivo ha posto per un numero fisso di gruppi. Toglilo prima da un altro gruppo.`,
    },
  },
  scenes: {
    title: 'Scene',
    description1: {
      text: `# Scene
Una scena ricorda come hai impostato le luci. Un tocco, e tutto è a posto.

1: Apri la scheda **Scene** e tocca **Crea scena** o il segno più.
2: Scegli i dispositivi.
3: Regola ogni dispositivo come vuoi.
4: Dai alla scena un nome e un'icona e tocca **Crea scena** o **Avanti**.

Puoi attivare le scene anche con i pulsanti di interruttori e telecomandi, con un programma o con la voce.

# Atmosfere
Ogni rete ha quattro atmosfere per tutte le sue luci: **Intensa**, **Soffusa**, **Notte** e **Accogliente**. Per cambiarle, apri le impostazioni e tocca **Impostazioni di rete**, poi **Atmosfere**.`,
    },
  },
  scheduling: {
    title: 'Programmazione oraria',
    description1: {
      text: `# Programmazione oraria
Con un programma i dispositivi si accendono e si spengono da soli.

1: Passa alla modalità controllo e apri la scheda **Programmi**.
2: Tocca **Crea programma** o il segno più e inserisci un nome.
3: Scegli una stanza, un gruppo, una scena o tutti i dispositivi.
4: Scegli che cosa deve succedere e quando. Puoi anche impostare quando finisce.
5: Scegli i giorni in cui il programma si ripete, poi tocca **Crea** o **Salva**.

Il programma è salvato nei dispositivi. Funziona anche se il telefono è spento o fuori casa.

# Buono a sapersi
- Senza giorni di ripetizione, un programma si attiva una volta sola.
- I dispositivi Jung hanno bisogno di almeno un giorno di ripetizione.
- Dopo un'interruzione di corrente, apri l'app e connettiti alla rete, così i dispositivi hanno di nuovo l'ora giusta.
- Apri l'app a casa almeno ogni sei mesi. I dispositivi conoscono solo il prossimo passaggio all'ora legale o solare.`,
    },
  },
  poweroff_behaviour: {
    title: "Dopo un'interruzione di corrente",
    description1: {
      text: `# Dopo un'interruzione di corrente
Scegli tu che cosa fanno le luci quando torna la corrente:

- **Spento:** le luci restano spente.
- **Ultimo stato:** le luci tornano com'erano.
- **Stato personalizzato:** ogni luce si accende con la luminosità e il colore che hai impostato.

# Per tutte le luci
Apri le impostazioni e tocca **Impostazioni di rete**, poi **Dopo un'interruzione di corrente**. La scelta vale per le luci che aggiungi da ora in poi. Per cambiare anche quelle già presenti, tocca **Applica a tutti i dispositivi**.

# Per una sola luce
1: Imposta la luminosità e il colore con cui la luce deve accendersi.
2: Apri il suo menu, tocca **Impostazioni** e poi **Dopo un'interruzione di corrente**.
3: Scegli **Stato personalizzato** e tocca **Usa impostazioni attuali**.`,
    },
  },
  lock_mode: {
    title: "Bloccare l'app",
    description1: {
      text: `# Bloccare l'app
Blocca l'app per proteggere la rete da modifiche involontarie, per esempio di bambini o ospiti. Tutti possono ancora controllare i dispositivi, ma nessuno può aggiungere, cambiare o eliminare nulla.

1: Passa alla modalità controllo e apri le impostazioni.
2: Tocca **Blocca**, poi **Attiva**.
3: Inserisci un PIN di quattro cifre e inseriscilo di nuovo per confermarlo.

# Sbloccare l'app
Apri le impostazioni, tocca **Sblocca** e inserisci il PIN. In questo modo il PIN viene anche cancellato: la prossima volta ne scegli uno nuovo.

**Importante:** ricorda il PIN. L'app non può mostrartelo.

**Hai dimenticato il PIN?** Elimina l'app e installala di nuovo. In questo modo si eliminano anche le tue reti da questo telefono: assicurati prima che siano su un altro telefono o nel cloud.`,
    },
  },
  network_management: {
    title: 'Gestire le reti',
    description1: {
      text: `# Gestire le reti
Puoi avere più reti, per esempio per la casa e per l'ufficio. L'app ne controlla una alla volta.

Per vedere tutte le tue reti, apri le impostazioni e tocca **Esci**. Poi tocca una rete:

- **Connetti** la apre. Prima scegli la modalità installazione o la modalità controllo.
- **Condividi** la invia a un'altra persona.
- **Archivia** la mette tra le reti archiviate. Tocca **Togli dall'archivio** per usarla di nuovo.
- **Dimentica** la rimuove da questo telefono. I dispositivi continuano a funzionare, ma questo telefono non può più controllarli.

**Importante:** senza il suo file, una rete dimenticata è persa per sempre e devi ripristinare e aggiungere di nuovo tutti i dispositivi. Condividila prima e conserva il file in un posto sicuro.

# Reti nel cloud
Una rete con un gateway è salvata anche nel tuo account Linvo Cloud. Per caricarla su un altro telefono, apri lì le impostazioni e tocca il simbolo dell'account in alto. Accedi, tocca **Reti sincronizzate** e poi il simbolo di download accanto alla rete.

Se quel telefono non ha ancora reti, creane prima una nuova lì. Potrai rimuoverla più tardi con **Dimentica**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Gli sviluppatori possono raggiungere le reti del loro account Linvo Cloud tramite un'API web. Il suo indirizzo è ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
I contenuti arriveranno presto.`,
    },
  },
  app20: {
    title: "Novità dell'app 2.0",
    description1: {
      text: `# Novità dell'app 2.0
La versione 2 è un'app nuova da cima a fondo:

- **Modalità installazione e modalità controllo:** una per costruire la rete, una per ogni giorno.
- **Pagina iniziale:** preferiti e stanze in un colpo d'occhio.
- Le **scene** possono contenere dispositivi di tutte le stanze.
- I **programmi** accendono e spengono i dispositivi da soli.
- **Linvo Cloud:** controlla i dispositivi con la voce grazie ad Amazon Alexa.
- **Scuro e chiaro:** scegli il tema che preferisci o lascia che segua il telefono.

Hai una rete della prima app? La pagina **Migrazione dall'app 1.x alla 2.x** ti mostra come portarla con te.`,
    },
  },
  mesh_network: {
    title: "Che cos'è una «rete Mesh»?",
    description1: {
      text: `# Che cos'è una rete Mesh?
In una rete Mesh ogni dispositivo può inoltrare messaggi agli altri. Al telefono basta raggiungere un dispositivo, e il messaggio trova la sua strada nella casa.

- **Senza Internet:** i dispositivi comunicano via Bluetooth.
- **Grande portata:** ogni dispositivo a corrente ingrandisce la rete.
- **Affidabile:** se un dispositivo si guasta, i messaggi prendono un'altra strada.
- **Sicura:** tutti i messaggi sono cifrati. Solo i telefoni con la tua rete possono controllare i dispositivi.`,
    },
  },
  network_range: {
    title: 'Portata',
    description1: {
      text: `# Portata
Fin dove arriva un dispositivo dipende dalla tua casa. Pareti, soffitti e metallo indeboliscono il segnale, lo spazio libero no.

I dispositivi a corrente inoltrano i messaggi. Ognuno in più ingrandisce la rete.

# Se un dispositivo non è raggiungibile
- Controlla che tutti i dispositivi a corrente siano alimentati. Non togliere corrente alle luci per spegnerle. Usa l'app o un interruttore della rete.
- Aggiungi un dispositivo a corrente tra lui e il successivo.
- Avvicinati ai dispositivi con il telefono.

Altri consigli sono nella pagina **Posizionare bene il dispositivo**.`,
    },
  },
  supported_langauges: {
    title: 'Lingue supportate',
    description1: {
      text: `# Lingue supportate
L'app parla:

- Čeština
- Dansk
- Deutsch
- English
- Español
- Français
- Italiano
- Nederlands
- Norsk
- Polski
- Português
- Română
- Slovenčina
- Suomi
- Svenska
- Türkçe
- Русский
- 日本語
- 한국어
- 简体中文
- 繁體中文

Segue la lingua del telefono. Se non la parla ancora, prende la successiva nell'elenco delle lingue del telefono, altrimenti l'inglese.

Per cambiare lingua, cambiala nelle impostazioni del telefono e riavvia l'app.`,
    },
  },
  supported_os: {
    title: 'Sistemi operativi supportati',
    description1: {
      text: `# Sistemi operativi supportati
- **Android:** versione 7 o più recente
- **iPhone e iPad:** iOS o iPadOS 16.4 o più recente

Il telefono o il tablet deve avere il Bluetooth. Tieni aggiornato il suo sistema per la connessione migliore.

# Perché Android chiede la mia posizione?
Fino ad Android 11 le app hanno bisogno dell'accesso alla posizione per trovare i dispositivi Bluetooth. Questa app non usa la tua posizione per nient'altro.`,
    },
  },
  mainspowered_devices: {
    title: 'Dispositivi a corrente',
    description1: {
      text: `# Dispositivi a corrente
Luci, box, prese e gateway sono sempre alimentati. Fanno due lavori: il proprio e inoltrare messaggi ad altri dispositivi. Più ne hai, meglio funziona la rete.

Non togliere loro corrente per spegnere le luci. Usa invece l'app, un interruttore o un sensore. Un dispositivo senza corrente non può

- essere controllato,
- inoltrare messaggi,
- avviare un programma.

**Avvertenza:** fai installare da un elettricista qualificato i dispositivi che si collegano alla rete elettrica.`,
    },
  },
  batteypowered_devices: {
    title: 'Dispositivi a batteria',
    description1: {
      text: `# Dispositivi a batteria
Interruttori da parete, telecomandi e alcuni sensori funzionano a batteria. Per risparmiare energia dormono quasi sempre e si risvegliano solo quando li usi. Non inoltrano messaggi.

# Risvegliare un dispositivo
Quando cambi le impostazioni di un dispositivo, l'app ti chiede di risvegliarlo:

- **Interruttori e telecomandi:** tieni premuto un pulsante finché il dispositivo non è connesso.
- **Sensori:** muovi la mano davanti al sensore.

# Controllare la batteria
Passa alla modalità installazione e apri la scheda **Dispositivi**. Apri il dispositivo e il suo menu e tocca **Controlla batteria**. L'app ti avvisa anche nella pagina iniziale quando una batteria è quasi scarica.`,
    },
  },
  group_management: {
    title: 'Gestire i gruppi',
    description1: {
      text: `Apri la scheda **Gruppi** per creare un gruppo e cambiarne i dispositivi.`,
    },
  },
  reset_update: {
    title: 'Ripristinare e aggiornare',
    subtitle: 'Ripristina o aggiorna i tuoi dispositivi',
    description1: {
      title: 'Ripristinare o aggiornare un dispositivo',
      text: `Elimina un dispositivo nell'app per ripristinarlo. Per aggiornare i dispositivi, apri la **Panoramica** e tocca **Aggiorna firmware**.`,
    },
  },
  time_based_functionality: {
    title: 'Programmi',
    subtitle: 'Lascia che i dispositivi si accendano e si spengano da soli',
    description1: {
      title: 'Creare un programma',
      text: `Apri la scheda **Programmi** in modalità controllo per accendere e spegnere i dispositivi a certe ore.`,
    },
  },
  supported: {
    langauges: {
      title: 'Lingue',
      subtitle: "Lingue dell'app",
      description1: {
        title: 'Cambiare lingua',
        text: `L'app parla la lingua del telefono, oppure l'inglese se non conosce questa lingua.`,
      },
    },
    devices: {
      title: 'Dispositivi',
      subtitle: "Dispositivi che funzionano con l'app",
      description1: {
        title: 'Dispositivi supportati',
        text: `L'app funziona con i dispositivi Orvanta per Linvo Mesh e con alcuni dispositivi di altri produttori.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Rete Mesh',
      subtitle: 'Come comunicano i dispositivi',
      description1: {
        title: "Che cos'è una rete Mesh?",
        text: `In una rete Mesh i dispositivi si inoltrano i messaggi. Al telefono basta raggiungerne uno.`,
      },
    },
    provisioning: {
      title: 'Aggiungere dispositivi',
      subtitle: 'Come un dispositivo entra nella tua rete',
      description1: {
        title: 'Che cosa succede quando aggiungi un dispositivo?',
        text: `Quando aggiungi un dispositivo, riceve le chiavi della tua rete. Da quel momento ascolta solo la tua rete.`,
      },
    },
  },
};
