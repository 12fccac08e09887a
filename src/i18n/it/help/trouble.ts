export default {
  title: 'Qualcosa non funziona?',
  subtitle: 'Una luce resta spenta, un interruttore non fa nulla',
  description1: {
    text: `# Una luce resta spenta
1: **Ha corrente?** Cerca un comune interruttore da parete o una presa che siano spenti e controlla il salvavita. La luce ha sempre bisogno di corrente.
2: **Accendila nell'app.** Se ora fa luce, non c'è niente di rotto: era spenta o molto bassa.
3: **L'app dice che non è raggiungibile?** Avvicinati alla luce. Se aiuta, è troppo lontana dagli altri dispositivi, come spiegato nella pagina **Portata**.
4: **L'app dice che è accesa?** Allora controlla la lampadina o lo spinotto della luce nel suo box.

Ancora buio? Togli e ridai corrente, poi aspetta qualche secondo.

# Un interruttore o un telecomando non fa nulla
1: Passa alla modalità installazione e apri la scheda **Dispositivi**.
2: Apri l'interruttore o il telecomando. Se non è ancora collegato a nulla, scegli che cosa controlla.
3: Apri il suo menu e tocca **Controlla batteria**.
4: Portalo più vicino alle luci e riprova.

# Nessun dispositivo è raggiungibile
- Attiva il Bluetooth sul telefono e consenti all'app di usarlo.
- Controlla che almeno un dispositivo a corrente vicino a te sia alimentato.
- Chiudi l'app e riaprila.

# Un nuovo dispositivo non è nell'elenco
La pagina **Aggiungere un dispositivo** ti dice che cosa controllare. Un dispositivo già usato va prima ripristinato, come spiegato nella pagina **Ripristinare un dispositivo**.`,
  },
};
