export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Informazioni generali
I box Zentrio portano nella rete le luci dei tuoi mobili. Colleghi luci e altri dispositivi alle porte del box e li controlli uno per uno nell'app.

1: Aggiungi il box come qualsiasi altro dispositivo.
2: Apri il box e tocca **Aggiungi dispositivi**.
3: Scegli per ogni porta che cosa è collegato, poi tocca **Avanti**.

Alcuni box conoscono già le loro luci e sono subito pronti.

# Box con 6 porte
![Box con 6 porte](local://img1)
1: Ingresso corrente
2: Uscita corrente
3: Porte per luci e altri dispositivi
4: Porta sensore

# Box con 4 porte
![Box con 4 porte](local://img2)
1: Ingresso corrente
2: Uscita corrente
3: Porte per luci e altri dispositivi

# Box con 2 porte
![Box con 2 porte](local://img3)
1: Ingresso corrente
2: Uscita corrente
3: Porte per luci e altri dispositivi

# Funzioni del box
![Pulsante di ripristino e LED di stato](local://img4)
1: Pulsante di ripristino
2: LED di stato

- Il box inoltra i messaggi ad altri dispositivi.
- Un sensore nella porta sensore può controllare qualsiasi gruppo.
- Il box può apprendere un interruttore EnOcean.
- Hai collegato qualcos'altro? Passa alla modalità installazione e apri la scheda **Dispositivi**. Apri il box e il suo menu, poi tocca **Riconfigura**.

Dove mettere il box è spiegato nella pagina **Posizionare bene il dispositivo**.`,
    },
  },
  wallswitch: {
    title: 'Interruttore da parete',
    description1: {
      text: `# Interruttore da parete
L'interruttore da parete funziona a batteria, quindi puoi metterlo dove vuoi. Ogni suo pulsante può controllare una stanza, un gruppo o una scena.

# Collegare tutti i pulsanti insieme
1: Passa alla modalità installazione e apri la scheda **Dispositivi**.
2: Apri l'interruttore e tocca **Configurazione rapida**.
3: Scegli un gruppo, una stanza o alcuni dispositivi.
4: Tieni premuto un pulsante dell'interruttore quando l'app ti chiede di risvegliarlo.

# Collegare ogni pulsante da solo
1: Passa alla modalità installazione e apri la scheda **Dispositivi**.
2: Apri l'interruttore e tocca **Personalizza**.
3: Tocca un pulsante nell'immagine, poi **Collega**, e scegli che cosa controlla.
4: Scegli che cosa succede quando premi il pulsante, lo tieni premuto o lo premi due volte.
5: Tocca **Salva** e risveglia l'interruttore.

# Collegare un pulsante ad altro
Tocca l'icona di scambio nella sezione **Comandi**.

_Suggerimento_: L'interruttore reagisce lentamente? Apri il suo menu e tocca **Controlla batteria**.`,
    },
  },
  wallswitch_us: {
    title: 'Interruttore da parete US',
    description1: {
      text: `# Interruttore da parete US
È l'interruttore da parete per gli Stati Uniti. Funziona a batteria. Ogni suo pulsante può controllare una stanza, un gruppo o una scena.

1: Passa alla modalità installazione e apri la scheda **Dispositivi**.
2: Apri l'interruttore e tocca **Configurazione rapida**.
3: Scegli un gruppo, una stanza o alcuni dispositivi.
4: Tieni premuto un pulsante dell'interruttore quando l'app ti chiede di risvegliarlo.

Per collegare ogni pulsante da solo, tocca **Personalizza** invece di **Configurazione rapida**.`,
    },
  },
  remote: {
    title: 'Telecomando',
    description1: {
      text: `# Telecomando
Il telecomando ha sei canali. Ogni canale controlla un proprio gruppo o una propria stanza.

![I comandi del telecomando](local://img1)

1: **Pulsante centrale:** una pressione breve accende il gruppo, una lunga lo spegne.
2: **Rotella:** dà più o meno luce e cambia il tono di bianco e il colore.
3: **Pulsanti A, B e C:** attivano le tue scene e atmosfere.

# Collegare un canale
1: Passa alla modalità installazione e apri la scheda **Dispositivi**.
2: Apri il telecomando e scegli un canale da 1 a 6.
3: Tocca **Collega** e scegli un gruppo, una stanza o alcuni dispositivi.
4: Tieni premuto un pulsante del telecomando quando l'app ti chiede di risvegliarlo.

# Scegliere scene per i pulsanti
![I canali e i pulsanti delle scene del telecomando](local://img2)
1: Canali da 1 a 6
2: Pulsanti delle scene A, B e C

Apri il canale e tocca **Pulsante A**, **Pulsante B** o **Pulsante C**. Poi scegli una scena o un'atmosfera e tocca **Salva** o **Fatto**. Ogni canale ha le proprie scene.

# Ripristinare il telecomando
![Il pulsante di ripristino del telecomando](local://img3)

La cosa migliore è eliminare il telecomando nell'app mentre sei connesso alla tua rete. Se non è possibile, usa il pulsante di ripristino come indicato nel manuale.`,
    },
  },
  remote_eco: {
    title: 'Telecomando Eco',
    description1: {
      text: `# Telecomando Eco
Il telecomando Eco controlla un gruppo o una stanza.

![Il telecomando Eco](local://img1)

- **Rotella:** dà più o meno luce e cambia il tono di bianco e il colore.
- **Pulsanti da 1 a 4:** attivano le tue scene e atmosfere.

# Collegare il telecomando
1: Passa alla modalità installazione e apri la scheda **Dispositivi**.
2: Apri il telecomando e tocca **Collega**.
3: Scegli un gruppo, una stanza o alcuni dispositivi.
4: Tieni premuto un pulsante del telecomando quando l'app ti chiede di risvegliarlo.

# Scegliere scene per i pulsanti
Apri il telecomando e tocca uno dei pulsanti. Poi scegli una scena o un'atmosfera e tocca **Salva** o **Fatto**.`,
    },
  },
  furniture_switch: {
    title: 'Interruttore per mobili',
    description1: {
      text: `# Interruttore per mobili
L'interruttore per mobili è un piccolo interruttore per i tuoi mobili. Funziona a batteria e controlla un gruppo o una stanza.

1: Passa alla modalità installazione e apri la scheda **Dispositivi**.
2: Apri l'interruttore e tocca **Collega**.
3: Scegli un gruppo, una stanza o alcuni dispositivi.
4: Tieni premuto un pulsante dell'interruttore quando l'app ti chiede di risvegliarlo.

Ora puoi accendere, spegnere e regolare le luci, e cambiare il tono di bianco e il colore.

Per collegare l'interruttore ad altro, tocca l'icona di scambio nella sezione **Comandi**.`,
    },
  },
  two_channel_interface: {
    title: 'Interfaccia a 2 canali (80-230 V)',
    description1: {
      text: `# Interfaccia a 2 canali (80-230 V)
L'interfaccia porta nella tua rete i comuni interruttori da parete. Ha due ingressi per interruttori e un'uscita per una lampada. Nell'app si chiama **Interr. 2 canali**.

**Avvertenza:** questo dispositivo si collega alla rete elettrica. Fallo installare da un elettricista qualificato.

1: Aggiungi l'interfaccia come qualsiasi altro dispositivo. Ora appare due volte nell'elenco dei dispositivi: la voce con la lampadina è la lampada alla sua uscita, quella con l'interruttore rappresenta i due ingressi.
2: Apri la voce con l'interruttore.
3: Tocca **Configurazione rapida** e scegli il gruppo o la stanza che i tuoi interruttori controllano.

Per dare a ogni ingresso un compito proprio, tocca invece **Personalizza**.`,
    },
  },
  four_channel_interface: {
    title: 'Interfaccia a 4 canali (batteria)',
    description1: {
      text: `# Interfaccia a 4 canali (batteria)
L'interfaccia porta nella tua rete fino a quattro comuni pulsanti. Funziona a batteria. Nell'app si chiama **Interr. 4 canali**.

1: Collega i pulsanti come mostrato nel manuale dell'interfaccia.
2: Aggiungi l'interfaccia come qualsiasi altro dispositivo. Tieni premuto uno dei pulsanti perché resti sveglia.
3: Aprila e tocca **Configurazione rapida** per collegare tutti i pulsanti a un gruppo o a una stanza, oppure **Personalizza** per collegare ogni pulsante da solo.`,
    },
  },
  motion_sensor: {
    title: 'Sensore di movimento',
    description1: {
      text: `# Sensore di movimento
Il sensore per mobili accende le luci quando rileva movimento e le spegne quando non c'è più nessuno. Ne esiste uno a batteria e uno a corrente.

1: Passa alla modalità installazione e apri la scheda **Dispositivi**.
2: Apri il sensore e tocca **Collega**.
3: Scegli un gruppo, una stanza o alcuni dispositivi.
4: Per il sensore a batteria: muovi la mano davanti quando l'app ti chiede di risvegliarlo.

# Impostare come reagisce
Passa alla modalità installazione e apri la scheda **Dispositivi**. Apri il sensore e tocca **Impostazioni**:

- **Soglia di luminosità:** il sensore reagisce solo se è abbastanza buio.
- **Ritardo di spegnimento:** per quanto tempo le luci restano accese dopo l'ultimo movimento.
- **Tempo di dissolvenza:** quanto lentamente si spengono le luci.
- **Ritardo di accensione:** quanto aspetta il sensore prima di accendere le luci.

Vuoi una luce più morbida di notte? Tocca **In caso di movimento**, scegli un'atmosfera e tocca **Collega**.`,
    },
  },
  zentrio_sensors: {
    title: 'Sensori Zentrio',
    description1: {
      text: `# Sensori Zentrio
Alcuni box hanno una porta sensore per un interruttore, un dimmer o un sensore di movimento nei tuoi mobili.

1: Collega il sensore alla porta sensore del box.
2: Passa alla modalità installazione e apri la scheda **Dispositivi**.
3: Apri il box e il suo menu, poi tocca **Riconfigura**.
4: Attiva **Porta sensore** e tocca **Avanti**.
5: Apri il sensore, che ora è nell'elenco dei dispositivi, e tocca **Collega**.
6: Scegli che cosa controlla il sensore. Può essere qualsiasi gruppo o stanza, non solo le luci di questo box.`,
    },
  },
  modul_q: {
    title: 'Modul Q - Plafoniera',
    description1: {
      text: `# Modul Q - Plafoniera
Modul Q è una plafoniera di Rozize a bianco regolabile: scegli tra luce calda e fredda.

- **Luminosità:** apri la pagina della luce e trascina l'anello.
- **Tono di bianco:** apri la pagina della luce e tocca **Temperatura di colore**.
- **Dopo un'interruzione di corrente:** apri il menu della luce, tocca **Impostazioni** e scegli come si accende.

**Avvertenza:** questa luce si collega alla rete elettrica. Falla installare da un elettricista qualificato.`,
    },
  },
  cubic: {
    title: 'Cubic - Plafoniera',
    description1: {
      text: `# Cubic - Plafoniera
Cubic è una plafoniera di Rozize a bianco regolabile: scegli tra luce calda e fredda.

- **Luminosità:** apri la pagina della luce e trascina l'anello.
- **Tono di bianco:** apri la pagina della luce e tocca **Temperatura di colore**.
- **Dopo un'interruzione di corrente:** apri il menu della luce, tocca **Impostazioni** e scegli come si accende.

**Avvertenza:** questa luce si collega alla rete elettrica. Falla installare da un elettricista qualificato.`,
    },
  },
  q_four: {
    title: 'Q Four - Plafoniera',
    description1: {
      text: `# Q Four - Plafoniera
Q Four è una plafoniera di Rozize a bianco regolabile: scegli tra luce calda e fredda.

- **Luminosità:** apri la pagina della luce e trascina l'anello.
- **Tono di bianco:** apri la pagina della luce e tocca **Temperatura di colore**.
- **Dopo un'interruzione di corrente:** apri il menu della luce, tocca **Impostazioni** e scegli come si accende.

**Avvertenza:** questa luce si collega alla rete elettrica. Falla installare da un elettricista qualificato.`,
    },
  },
  zen: {
    title: 'ZEN - Lampada da terra',
    description1: {
      text: `# ZEN - Lampada da terra
ZEN è una lampada di Rozize che sta sul pavimento. È a bianco regolabile: scegli tra luce calda e fredda.

- **Luminosità:** apri la pagina della luce e trascina l'anello.
- **Tono di bianco:** apri la pagina della luce e tocca **Temperatura di colore**.
- **Dopo un'interruzione di corrente:** apri il menu della luce, tocca **Impostazioni** e scegli come si accende.

_Suggerimento_: Spegni la luce nell'app o con un interruttore e lasciala collegata alla presa. Senza corrente non può inoltrare i messaggi ad altri dispositivi.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Il Lighting Pad Lounge di Rozize ha due luci, una verso il basso e una verso l'alto, e un sensore per ciascuna. Nell'app le trovi aprendo il Lighting Pad:

- **Luce diretta** e **Luce indiretta:** imposta la luminosità e il tono di bianco di ogni luce.
- **Sensore diretto** e **Sensore indiretto:** all'inizio i sensori controllano le luci del Lighting Pad stesso.

# Far controllare altro a un sensore
1: Passa alla modalità installazione e apri la scheda **Dispositivi**.
2: Apri il sensore.
3: Tocca l'icona di scambio nella sezione **Comandi**.
4: Scegli un gruppo, una stanza o alcuni dispositivi.

Se non ti servono i sensori, tocca **Disattiva sensori** nella pagina del Lighting Pad.`,
    },
  },
  gateway: {
    title: 'Gateway e Amazon Alexa',
    description1: {
      text: `# Gateway e Amazon Alexa
Il Linvo Mesh Gateway collega la tua rete a Internet. Puoi così controllare i dispositivi con la voce grazie ad Amazon Alexa.

# Configurare il gateway
1: Aggiungi il gateway come qualsiasi altro dispositivo.
2: Collegalo al router con un cavo Ethernet.
3: Passa alla modalità controllo. Nella pagina iniziale, sotto **Configura il gateway**, tocca **Avvia configurazione** e segui i passi. Ti serve un account Linvo Cloud, che puoi creare strada facendo.

# WiFi al posto del cavo
Apri le impostazioni in modalità installazione e tocca **Impostazioni per esperti**. Attiva **Attiva impostazioni per esperti**, poi **Attiva opzione WiFi**. La configurazione del gateway mostra ora il pulsante **Usa il WiFi**.

# Collegare Alexa
1: Installa l'app Alexa e accedi con il tuo account Amazon.
2: Passa alla modalità controllo. Apri le impostazioni e tocca **Gateway**.
3: Tocca **Collega skill Alexa**.
4: Consenti ad Alexa di controllare i tuoi dispositivi.
5: Lascia che Alexa cerchi nuovi dispositivi.

Ora puoi dire, per esempio: «Alexa, accendi la cucina».`,
    },
  },
  ledvance_socket: {
    title: 'Presa Ledvance',
    description1: {
      text: `# Presa Ledvance
Con questa presa accendi e spegni nell'app qualsiasi lampada o apparecchio.

1: Inserisci la presa e aggiungila come qualsiasi altro dispositivo.
2: Apri la pagina della presa e tocca il pulsante per accenderla o spegnerla.

Puoi mettere la presa in stanze e gruppi insieme ai dispositivi Orvanta, ma non nelle scene.`,
    },
  },
  jung_wallswitch: {
    title: 'Interruttore da parete JUNG HOME',
    description1: {
      text: `# Interruttore da parete JUNG HOME
_Nota_: I prodotti JUNG HOME non sono fabbricati da ORVANTA. ORVANTA non ha alcuna influenza sul loro hardware e firmware. Il loro firmware si aggiorna solo nell'app di Jung.

**Avvertenza:** questo prodotto si collega alla rete elettrica. Fallo installare da un elettricista qualificato.

## Configurare l'interruttore
1: Aggiungi l'interruttore come qualsiasi altro dispositivo. Se non è nell'elenco, rimuovilo prima dall'app di Jung e ripristinalo.
2: Apri l'interruttore. Se l'immagine non corrisponde al tuo interruttore, tocca **Cambia disposizione** e scegli i tuoi pulsanti o bilancieri.
3: Tocca **Configurazione rapida** per collegare tutti i pulsanti insieme, oppure **Personalizza** per collegare ogni pulsante da solo.

## Buono a sapersi
L'interruttore conosce due gesti: premere e tenere premuto.`,
    },
  },
  jung_socket: {
    title: 'Presa SCHUKO JUNG HOME',
    description1: {
      text: `# Presa SCHUKO JUNG HOME
_Nota_: I prodotti JUNG HOME non sono fabbricati da ORVANTA. ORVANTA non ha alcuna influenza sul loro hardware e firmware. Il loro firmware si aggiorna solo nell'app di Jung.

**Avvertenza:** questo prodotto si collega alla rete elettrica. Fallo installare da un elettricista qualificato.

## Configurare la presa
1: Aggiungi la presa come qualsiasi altro dispositivo. Se non è nell'elenco, rimuovila prima dall'app di Jung e ripristinala.
2: Apri la pagina della presa. Se l'app dice che non è ancora configurata, tocca **Configura**.
3: Tocca il pulsante per accendere o spegnere la presa.

## Buono a sapersi
Puoi mettere la presa in stanze e gruppi, ma non nelle scene. I suoi programmi devono ripetersi almeno un giorno alla settimana.`,
    },
  },
  steinel_devices: {
    title: 'Dispositivi Steinel',
    description1: {
      text: `# Dispositivi Steinel
Puoi usare le luci e i sensori di movimento Steinel con Bluetooth Mesh insieme agli altri dispositivi. Aggiungili come qualsiasi altro dispositivo.

- **Luci:** apri la pagina della luce per accenderla, spegnerla e regolarla.
- **Luci con sensore:** la luce e il suo sensore sono due dispositivi nel tuo elenco.
- **Sensori:** apri il sensore, tocca **Collega** e scegli che cosa controlla.

**Avvertenza:** questi dispositivi si collegano alla rete elettrica. Falli installare da un elettricista qualificato.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# Interruttore EnOcean
Un interruttore EnOcean non ha bisogno di batterie. Un dispositivo a corrente nelle vicinanze riceve il suo segnale e lo inoltra.`,
    },
  },
};
