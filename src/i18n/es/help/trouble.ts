export default {
  title: '¿Algo no funciona?',
  subtitle: 'Una luz no se enciende, un interruptor no hace nada',
  description1: {
    text: `# Una luz no se enciende
1: **¿Tiene corriente?** Busca un interruptor de pared normal o un enchufe que esté apagado y revisa el cuadro eléctrico. Tu luz necesita corriente todo el tiempo.
2: **Enciéndela en la app.** Si ahora se enciende, no hay nada roto: estaba apagada o muy tenue.
3: **¿La app dice que está sin conexión?** Acércate a la luz. Si eso ayuda, está demasiado lejos de tus otros dispositivos, como se explica en la página **Alcance**.
4: **¿La app dice que está encendida?** Entonces revisa la bombilla o el conector de la luz en su caja.

¿Sigue sin encenderse? Corta la corriente, vuelve a darla y espera unos segundos.

# Un interruptor o un mando no hace nada
1: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
2: Abre el interruptor o el mando. Si aún no está conectado a nada, elige qué controla.
3: Abre su menú y toca **Revisar pila**.
4: Acércalo a tus luces e inténtalo de nuevo.

# Todos los dispositivos están sin conexión
- Activa el Bluetooth en tu teléfono y permite que la app lo use.
- Comprueba que haya cerca al menos un dispositivo conectado a la corriente.
- Cierra la app y vuelve a abrirla.

# Un dispositivo nuevo no está en la lista
La página **Añadir dispositivo** te dice qué comprobar. Un dispositivo que ya se ha usado tiene que restablecerse antes, como se explica en la página **Restablecer dispositivo**.`,
  },
};
