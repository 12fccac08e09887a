export default {
  device_placement: {
    title: 'Colocar bien el dispositivo',
    description1: {
      text: `# Colocar bien el dispositivo
Tus dispositivos se comunican por radio. De dónde los pongas depende lo bien que funcione.

- Pon cada dispositivo cerca de otro conectado a la corriente: en la misma habitación o en la de al lado.
- Evita que haya metal, espejos u hormigón grueso en medio. No instales dispositivos dentro de un armario metálico cerrado.
- Mantén tus dispositivos lejos de routers WiFi y microondas.
- ¿Hay una habitación lejos de las demás? Pon un dispositivo conectado a la corriente a medio camino. Reenvía los mensajes.

_Consejo_: Antes de fijar un dispositivo, añádelo a tu red y pruébalo en su lugar definitivo.

# Si un dispositivo responde despacio
Muévelo un poco o añade un dispositivo conectado a la corriente entre él y el siguiente. Más información en la página **Alcance**.`,
    },
  },
  setup_order: {
    title: 'Orden de instalación',
    description1: {
      text: `# Orden de instalación
El orden más rápido es:

1: Crea una red y elige sus habitaciones.
2: Añade todos los dispositivos conectados a la corriente, como luces y cajas. Hacen que tu red sea más grande y fiable.
3: Abre la página de cada caja y elige qué dispositivos están conectados.
4: Crea grupos para las luces que van juntas.
5: Añade interruptores, mandos y sensores, y elige qué controlan.
6: Crea escenas para tus ambientes favoritos.
7: Abre el **Panel** y completa la lista de tareas.
8: Toca **Finalizar la instalación** para compartir la red o usarla tú.`,
    },
  },
  setup_mode: {
    title: 'Modo de instalación',
    description1: {
      text: `# Modo de instalación
La app tiene dos modos. Cambia entre ellos en la parte superior de los ajustes.

**El modo de instalación** sirve para construir una red: añade dispositivos, ponlos en habitaciones y grupos, y elige qué controlan tus interruptores. El panel muestra lo que queda por hacer.

**El modo de control** es para cada día: tus favoritos y habitaciones están en la página de inicio, y los programas encienden y apagan tus luces solos.

Puedes cambiar cuando quieras. Tus dispositivos y ajustes siguen como están.`,
    },
  },
  network_create: {
    title: 'Crear/importar red Mesh',
    description1: {
      text: `# Crear una red
1: Abre los ajustes y toca **Salir**. Ahora ves todas tus redes.
2: Toca **Añadir red** o el signo más y después **Crear red**.
3: Da un nombre a la red.
4: Elige las habitaciones que necesites. Puedes añadir más después.
5: Toca **Crear red** o **Crear**.

# Importar una red
1: Abre los ajustes y toca **Salir**. Ahora ves todas tus redes.
2: Toca **Añadir red** o el signo más.
3: ¿Tienes un archivo? Toca **Importar red** y elige el archivo .linvo. ¿Tienes un código QR? Toca **Escanear código QR**.

También puedes tocar un archivo .linvo en tus mensajes y abrirlo con esta app.`,
    },
  },
  room: {
    title: 'Crear habitación',
    description1: {
      text: `# Crear habitación
Las habitaciones ordenan tus dispositivos, y puedes controlar todas las luces de una habitación a la vez.

1: Abre los ajustes y pasa al modo de instalación.
2: Toca **Ajustes de la red** y después **Habitaciones**.
3: Toca **Añadir habitación** o el signo más.
4: Escribe un nombre y elige un icono.
5: Toca **Crear habitación** o **Listo**.

También puedes crear una habitación mientras añades un dispositivo.

# Cambiar o eliminar una habitación
Abre la habitación y usa el menú de arriba para renombrarla, mover sus dispositivos o eliminarla. Cada red conserva al menos una habitación.`,
    },
  },
  led_status: {
    title: 'LED de estado del dispositivo',
    description1: {
      text: `# LED de estado del dispositivo
Muchos dispositivos tienen un pequeño LED que muestra qué están haciendo.

- **El LED parpadea con regularidad:** el dispositivo espera a que lo añadas a una red.
- **El LED no parpadea:** puede que el dispositivo ya pertenezca a una red o que no tenga corriente.

El significado de otras señales depende del dispositivo. Lo encontrarás en su manual.

# ¿Qué dispositivo es?
¿Ves varios dispositivos en la lista al añadir uno? Toca el icono al principio de una fila. El dispositivo te muestra entonces cuál es, por ejemplo parpadeando. Toca otra vez el icono para pararlo.`,
    },
  },
  device_add: {
    title: 'Añadir dispositivo',
    description1: {
      text: `# Añadir dispositivo
1: Comprueba que el dispositivo tenga corriente y quédate cerca de él.
2: Pasa al modo de instalación, abre la pestaña **Dispositivos** y toca **Añadir dispositivo** o el signo más.
3: Espera a que tu dispositivo aparezca en la lista y tócalo.
4: Dale un nombre y elige su habitación.
5: Toca **Añadir a la red** o **Añadir** y espera a que la app termine. Mantén la app abierta.

En dispositivos con pilas: mantén pulsado cualquier botón cuando la app te pida que despiertes el dispositivo.

# ¿Tu dispositivo no está en la lista?
- Comprueba que tenga corriente y que el Bluetooth esté activado.
- Acércate y toca **Buscar otra vez**.
- ¿El dispositivo ya se ha usado? Puede que todavía pertenezca a otra red. Restablécelo primero como se explica en la página **Restablecer dispositivo**.

# ¿No se pudo añadir el dispositivo?
Toca **Reintentar**. Si no ayuda, restablece el dispositivo y empieza de nuevo.`,
    },
  },
  device_configure: {
    title: 'Configurar dispositivo',
    description1: {
      text: `# Configurar dispositivo
La mayoría de las luces funcionan en cuanto las añades. Algunos dispositivos necesitan saber más. Pasa al modo de instalación y abre la pestaña **Dispositivos**.

- **Cajas:** abre la página de la caja y toca **Añadir dispositivos**. Elige qué está conectado a cada puerto.
- **Interruptores de pared:** abre la página del interruptor y toca **Configuración rápida**. Elige qué controla.
- **Mandos y sensores:** abre el dispositivo y toca **Conectar**. Elige qué controla.
- **Gateway:** sigue los pasos de la página **Gateway y Amazon Alexa**.

La lista de tareas del **Panel** muestra qué sensores aún no están conectados.

# Cambiarlo después
Abre el dispositivo y usa el menú de arriba. Allí puedes renombrar el dispositivo, moverlo a otra habitación, abrir sus ajustes o, en las cajas, tocar **Reconfigurar**.`,
    },
  },
  device_reset: {
    title: 'Restablecer dispositivo',
    description1: {
      text: `# Restablecer dispositivo
Un dispositivo solo puede pertenecer a una red. Restablécelo antes de añadirlo a otra.

# El dispositivo está en tu red
1: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
2: Abre el dispositivo y el menú de arriba.
3: Toca **Eliminar** y confirma.

La app quita el dispositivo y lo restablece. Sin conexión con tu red, solo puedes olvidar el dispositivo. Entonces tienes que restablecerlo tú.

# El dispositivo está en otra red
1: Abre los ajustes y pasa al modo de instalación.
2: Toca **Ajustes para expertos** y después **Restablecer con la app**.
3: Corta la corriente del dispositivo y vuelve a darla.
4: Espera a que lleve al menos tres segundos en la lista y tócalo.

En dispositivos con pilas: mantén pulsado cualquier botón hasta que el dispositivo se haya restablecido.

# Restablecer a mano
Muchos dispositivos tienen un botón de restablecimiento. Su manual indica dónde está y cuánto tiempo hay que pulsarlo.`,
    },
  },
  device_ota: {
    title: 'Actualizar el firmware',
    description1: {
      text: `# Actualizar el firmware
Las actualizaciones traen funciones nuevas y hacen que tus dispositivos sean más fiables. La app ya las incluye, así que no tienes que descargar nada.

1: Pasa al modo de instalación, abre el **Panel** y toca **Actualizar firmware**.
2: Elige una habitación, ve allí y toca **Ya estoy**.
3: Toca un dispositivo para actualizarlo. Quédate cerca de él y mantén la app abierta.

Para actualizar un solo dispositivo, ábrelo y abre su menú. Toca **Ajustes**, **Versión del firmware** y después **Actualizar**.

En dispositivos con pilas: mantén pulsado uno de los botones hasta que termine la actualización.

# ¿La actualización ha fallado?
Primero inténtalo de nuevo. Si el dispositivo ya no responde, ponlo en modo de actualización:

1: Abre los ajustes en el modo de instalación y toca **Ajustes para expertos** y después **Modo de actualización con la app**.
2: Corta la corriente del dispositivo y vuelve a darla.
3: Espera a que lleve al menos tres segundos en la lista y tócalo.
4: Se abre la lista **Dispositivos en modo de actualización**. Toca allí el dispositivo para actualizarlo.`,
    },
  },
  migration: {
    title: 'Migración de la app 1.x a la 2.x',
    description1: {
      text: `# Migración de la app 1.x a la 2.x
Las redes de la primera app necesitan una actualización de todos sus dispositivos. La app lo hace habitación por habitación.

1: Comparte la red desde la app antigua e impórtala en esta.
2: Pasa al modo de instalación, abre el **Panel** y toca **Actualizar firmware**.
3: Elige una habitación, ve allí y toca **Ya estoy**.
4: Toca **Actualizar todo**, o un dispositivo tras otro. La app te avisa cuando hay que despertar un interruptor.

En cada dispositivo, la app lee sus ajustes, lo restablece, actualiza su firmware y recupera sus ajustes en lo posible. Tarda hasta dos minutos por dispositivo.

**Importante:** una vez que hayas empezado, no uses más la app antigua para esta red. Ciérrala en todos los teléfonos.

# Si algo sale mal
- Quédate cerca del dispositivo e inténtalo de nuevo.
- Si un dispositivo falla una y otra vez, restablécelo, añádelo otra vez y vuelve a elegir sus ajustes.

# ¿Aún no es el momento?
Puedes seguir controlando tus dispositivos con esta app. Para cambiar algo en tu red, termina primero la migración.`,
    },
  },
  compatibility: {
    title: 'Compatibilidad',
    description1: {
      text: `# Compatibilidad
La app funciona con dispositivos Orvanta para Linvo Mesh y con algunos dispositivos de otros fabricantes:

- **Jung:** interruptores de pared, enchufes y sensores de movimiento JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, luces LSC y R One
- **Steinel:** luces y sensores con Bluetooth Mesh
- **Ledvance:** enchufe Bluetooth Mesh
- **Kesseboehmer:** herraje para puertas abatibles Plindo
- **EnOcean:** interruptores Bluetooth con una o dos teclas basculantes

La página **Sistemas operativos compatibles** te dice qué teléfonos puedes usar.`,
    },
  },
};
