export default {
  title: 'Connessione più veloce disponibile',
  hint: 'Aggiorna le impostazioni di connessione dei dispositivi, così reagiscono più in fretta e in modo più affidabile.',
  button: 'Ottimizza rete',
};
