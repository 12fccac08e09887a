/**
 * Keeps the Italian release notes of the app's second major version, newest first, as Markdown
 * texts whose heading is just the version number. Patch releases mark each bullet with Feat or
 * Fix, while v2_1_0 and v2_0_0 describe a larger release in unmarked bullets, the former with a
 * firmware section at the end. The order in the object is by number, not by text: compared as
 * strings, v2_0_9 would come after v2_0_15, so any sorting has to compare the parts as numbers.
 * The texts are template literals, so apostrophes need no escaping and line starts must stay
 * unindented for headings and bullets to work.
 */
export default {
  v2_1_6: `## 2.1.6
- Fix: il telecomando conserva i pulsanti delle scene quando colleghi un canale a un altro gruppo
- Fix: i dispositivi con la batteria quasi scarica appaiono di nuovo nella pagina iniziale`,
  v2_1_5: `## 2.1.5
- Feat: controllare la batteria di un dispositivo dal suo menu
- Fix: i programmi con dissolvenza personalizzata mostrano il tempo giusto`,
  v2_1_4: `## 2.1.4
- Feat: caricare i propri certificati per la connessione MQTT del gateway
- Fix: il gateway si riconnette quando cambia la password del WiFi
- Fix: i testi nelle impostazioni dei dispositivi non vengono più tagliati`,
  v2_1_3: `## 2.1.3
- Feat: scegliere la disposizione dell'interruttore da parete JUNG HOME
- Fix: spostare più dispositivi in un'altra stanza è più affidabile`,
  v2_1_2: `## 2.1.2
- Fix: scansionare due volte un codice QR non scarica più due volte la rete
- Fix: i colori delle atmosfere sono uguali su tutti i dispositivi`,
  v2_1_1: `## 2.1.1
- Feat: vedere per quanti gruppi, scene e programmi un dispositivo ha posto
- Fix: l'aggiunta di un dispositivo non si interrompe più quando il telefono blocca lo schermo
- Fix: i gruppi di una rete importata appaiono subito`,
  v2_1_0: `## 2.1.0
- Nuova panoramica con una lista di controllo per l'installazione
- Riepilogo di tutti i dispositivi e di tutte le stanze di una rete
- Configurazione rapida per interruttori da parete
- Azioni separate quando premi, tieni premuto o premi due volte un pulsante
- Supporto per il telecomando Eco con quattro pulsanti per le scene
- Supporto per l'interruttore per mobili
- Supporto per sensori per mobili a batteria o a corrente
- Supporto per interruttori da parete, prese e sensori di movimento JUNG HOME
- Supporto per la ferramenta per ante a ribalta Plindo
- Supporto per i driver LED Quorell Mono e Quorell TW
- Cicli di colori a tre velocità
- Cambiare le atmosfere della rete
- Scegliere tutti i preferiti in una pagina
- Programmi con un inizio e una fine
- Programmi che accendono e spengono le luci gradualmente
- Spostare dispositivi in un'altra stanza
- Aggiornare uno dopo l'altro tutti i dispositivi di una stanza
- Bloccare l'app con un PIN
- Connessione MQTT per il gateway
- Nuove pagine di aiuto

## Firmware
- Versione 5.1.15 per dispositivi Orvanta
- Versione 1.6.2 per dispositivi con ESP32`,
  v2_0_15: `## 2.0.15
- Fix: gli interruttori da parete si risvegliano più in fretta quando salvi nuove impostazioni
- Fix: le scene eliminate spariscono dai preferiti`,
  v2_0_14: `## 2.0.14
- Feat: salvare i colori e le temperature di colore preferiti
- Fix: la ruota dei colori segue meglio il dito`,
  v2_0_13: `## 2.0.13
- Feat: configurare i sensori del Lighting Pad Lounge
- Fix: i dispositivi rinominati mostrano ovunque il nuovo nome`,
  v2_0_12: `## 2.0.12
- Feat: archiviare le reti che al momento non servono
- Fix: l'app si connette più in fretta dopo l'attivazione del Bluetooth`,
  v2_0_11: `## 2.0.11
- Feat: mostrare la temperatura di colore delle luci nell'elenco dei dispositivi
- Fix: i programmi intorno a mezzanotte si attivano nei giorni giusti`,
  v2_0_10: `## 2.0.10
- Feat: attivare nell'app la porta sensore del box Zentrio
- Fix: riconfigurare un box Zentrio conserva i nomi dei suoi dispositivi`,
  v2_0_9: `## 2.0.9
- Feat: scegliere che cosa fanno le luci dopo un'interruzione di corrente
- Fix: l'app chiede prima di sostituire una rete importata di nuovo`,
  v2_0_8: `## 2.0.8
- Feat: connettere il gateway via WiFi
- Fix: la barra di avanzamento di un aggiornamento non torna più indietro`,
  v2_0_7: `## 2.0.7
- Feat: aggiungere interruttori EnOcean con il loro codice QR
- Fix: i gruppi con molti dispositivi si accendono e si spengono insieme`,
  v2_0_6: `## 2.0.6
- Feat: nuovo logo luminoso Orvanta nella pagina iniziale
- Fix: condividere una rete funziona su tutti i telefoni Android`,
  v2_0_5: `## 2.0.5
- Feat: supporto per plafoniere Rozize a bianco regolabile
- Fix: le scene vengono salvate anche su dispositivi prima non raggiungibili`,
  v2_0_4: `## 2.0.4
- Feat: nuovo logo luminoso Orvanta come icona dell'app
- Fix: le stanze mostrano il numero giusto di dispositivi`,
  v2_0_3: `## 2.0.3
- Feat: supporto per lampadine Tirsa
- Fix: la regolazione con la rotella è più fluida`,
  v2_0_2: `## 2.0.2
- Feat: scegliere un tema chiaro o scuro
- Fix: la tastiera non copre più il nome di un dispositivo`,
  v2_0_1: `## 2.0.1
- Feat: riconoscere un dispositivo prima di aggiungerlo
- Fix: le reti della prima app conservano le icone delle loro stanze`,
  v2_0_0: `## 2.0.0
- Un'app completamente nuova con un design rinnovato
- Modalità installazione per gli installatori e modalità controllo per ogni giorno
- Scene con dispositivi di tutte le tue stanze
- Programmi che accendono e spengono i dispositivi da soli
- Controllo vocale con Amazon Alexa e il Linvo Mesh Gateway`,
};
