export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Información general
Las cajas Zentrio llevan las luces de tus muebles a la red. Conectas luces y otros dispositivos a los puertos de la caja y controlas cada uno en la app.

1: Añade la caja como cualquier otro dispositivo.
2: Abre la página de la caja y toca **Añadir dispositivos**.
3: Elige qué está conectado a cada puerto y toca **Siguiente**.

Algunas cajas ya conocen sus luces y están listas desde el principio.

# Caja con 6 puertos
![Caja con 6 puertos](local://img1)
1: Entrada de corriente
2: Salida de corriente
3: Puertos para luces y otros dispositivos
4: Puerto de sensor

# Caja con 4 puertos
![Caja con 4 puertos](local://img2)
1: Entrada de corriente
2: Salida de corriente
3: Puertos para luces y otros dispositivos

# Caja con 2 puertos
![Caja con 2 puertos](local://img3)
1: Entrada de corriente
2: Salida de corriente
3: Puertos para luces y otros dispositivos

# Funciones de la caja
![Botón de restablecimiento y LED de estado](local://img4)
1: Botón de restablecimiento
2: LED de estado

- La caja reenvía mensajes a otros dispositivos.
- Un sensor en el puerto de sensor puede controlar cualquier grupo.
- La caja puede aprender un interruptor EnOcean.
- ¿Has conectado otra cosa? Pasa al modo de instalación y abre la pestaña **Dispositivos**. Abre la página de la caja y su menú, y toca **Reconfigurar**.

Dónde poner la caja se explica en la página **Colocar bien el dispositivo**.`,
    },
  },
  wallswitch: {
    title: 'Interruptor de pared',
    description1: {
      text: `# Interruptor de pared
El interruptor de pared funciona con pila, así que puedes ponerlo donde quieras. Cada uno de sus botones puede controlar una habitación, un grupo o una escena.

# Conectar todos los botones a la vez
1: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
2: Abre la página del interruptor y toca **Configuración rápida**.
3: Elige un grupo, una habitación o algunos dispositivos.
4: Mantén pulsado cualquier botón del interruptor cuando la app te pida que lo despiertes.

# Conectar cada botón por separado
1: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
2: Abre la página del interruptor y toca **Personalizar**.
3: Toca un botón en la imagen, después **Conectar**, y elige qué controla.
4: Elige qué ocurre al pulsar el botón, mantenerlo o pulsarlo dos veces.
5: Toca **Guardar** y despierta el interruptor.

# Conectar un botón a otra cosa
Toca el icono de cambio en la sección **Controles**.

_Consejo_: ¿El interruptor responde despacio? Abre su menú y toca **Revisar pila**.`,
    },
  },
  wallswitch_us: {
    title: 'Interruptor de pared US',
    description1: {
      text: `# Interruptor de pared US
Es el interruptor de pared para Estados Unidos. Funciona con pila. Cada uno de sus botones puede controlar una habitación, un grupo o una escena.

1: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
2: Abre la página del interruptor y toca **Configuración rápida**.
3: Elige un grupo, una habitación o algunos dispositivos.
4: Mantén pulsado cualquier botón del interruptor cuando la app te pida que lo despiertes.

Para conectar cada botón por separado, toca **Personalizar** en vez de **Configuración rápida**.`,
    },
  },
  remote: {
    title: 'Mando a distancia',
    description1: {
      text: `# Mando a distancia
El mando tiene seis canales. Cada canal controla su propio grupo o habitación.

![Los controles del mando](local://img1)

1: **Botón central:** una pulsación corta enciende el grupo y una larga lo apaga.
2: **Rueda de control:** da más o menos brillo a tus luces y cambia el tono de blanco y el color.
3: **Botones A, B y C:** activan tus escenas y ambientes.

# Conectar un canal
1: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
2: Abre la página del mando y elige un canal del 1 al 6.
3: Toca **Conectar** y elige un grupo, una habitación o algunos dispositivos.
4: Mantén pulsado cualquier botón del mando cuando la app te pida que lo despiertes.

# Elegir escenas para los botones
![Los canales y botones de escena del mando](local://img2)
1: Canales 1 a 6
2: Botones de escena A, B y C

Abre el canal y toca **Botón A**, **Botón B** o **Botón C**. Después elige una escena o un ambiente, y toca **Guardar** o **Listo**. Cada canal tiene sus propias escenas.

# Restablecer el mando
![El botón de restablecimiento del mando](local://img3)

Lo mejor es eliminar el mando en la app mientras tienes conexión con tu red. Si no es posible, usa el botón de restablecimiento como indica el manual.`,
    },
  },
  remote_eco: {
    title: 'Mando Eco',
    description1: {
      text: `# Mando Eco
El mando Eco controla un grupo o una habitación.

![El mando Eco](local://img1)

- **Rueda de control:** da más o menos brillo a tus luces y cambia el tono de blanco y el color.
- **Botones 1 a 4:** activan tus escenas y ambientes.

# Conectar el mando
1: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
2: Abre la página del mando y toca **Conectar**.
3: Elige un grupo, una habitación o algunos dispositivos.
4: Mantén pulsado cualquier botón del mando cuando la app te pida que lo despiertes.

# Elegir escenas para los botones
Abre la página del mando y toca uno de los botones. Después elige una escena o un ambiente, y toca **Guardar** o **Listo**.`,
    },
  },
  furniture_switch: {
    title: 'Interruptor de mueble',
    description1: {
      text: `# Interruptor de mueble
El interruptor de mueble es un interruptor pequeño para tus muebles. Funciona con pila y controla un grupo o una habitación.

1: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
2: Abre la página del interruptor y toca **Conectar**.
3: Elige un grupo, una habitación o algunos dispositivos.
4: Mantén pulsado cualquier botón del interruptor cuando la app te pida que lo despiertes.

Ya puedes encender, apagar y regular tus luces, y cambiar su tono de blanco y su color.

Para conectar el interruptor a otra cosa, toca el icono de cambio en la sección **Controles**.`,
    },
  },
  two_channel_interface: {
    title: 'Interfaz de 2 canales (80-230 V)',
    description1: {
      text: `# Interfaz de 2 canales (80-230 V)
La interfaz hace que los interruptores de pared normales formen parte de tu red. Tiene dos entradas para interruptores y una salida para una lámpara. En la app se llama **Interr. 2 canales**.

**Advertencia:** este dispositivo se conecta a la red eléctrica. Encarga la instalación a un electricista cualificado.

1: Añade la interfaz como cualquier otro dispositivo. Aparece dos veces en tu lista de dispositivos: el elemento con la bombilla es la lámpara de su salida y el elemento con el interruptor representa las dos entradas.
2: Abre el elemento con el interruptor.
3: Toca **Configuración rápida** y elige el grupo o la habitación que controlan tus interruptores.

Para dar a cada entrada su propia tarea, toca **Personalizar**.`,
    },
  },
  four_channel_interface: {
    title: 'Interfaz de 4 canales (pila)',
    description1: {
      text: `# Interfaz de 4 canales (pila)
La interfaz hace que hasta cuatro pulsadores normales formen parte de tu red. Funciona con pila. En la app se llama **Interr. 4 canales**.

1: Conecta tus pulsadores como indica el manual de la interfaz.
2: Añade la interfaz como cualquier otro dispositivo. Mantén pulsado uno de los pulsadores para que siga despierta.
3: Ábrela y toca **Configuración rápida** para conectar todos los botones a un grupo o una habitación, o **Personalizar** para conectar cada botón por separado.`,
    },
  },
  motion_sensor: {
    title: 'Sensor de movimiento',
    description1: {
      text: `# Sensor de movimiento
El sensor de mueble enciende tus luces cuando detecta movimiento y las apaga cuando no hay nadie. Lo hay con pila y para la red eléctrica.

1: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
2: Abre la página del sensor y toca **Conectar**.
3: Elige un grupo, una habitación o algunos dispositivos.
4: En el sensor con pila: mueve la mano delante de él cuando la app te pida que lo despiertes.

# Ajustar cómo reacciona
Pasa al modo de instalación y abre la pestaña **Dispositivos**. Abre la página del sensor y toca **Ajustes**:

- **Umbral de luminosidad:** el sensor solo reacciona si está lo bastante oscuro.
- **Retardo de apagado:** cuánto tiempo siguen encendidas las luces tras el último movimiento.
- **Tiempo de atenuación:** lo despacio que se apagan las luces.
- **Retardo de encendido:** cuánto espera el sensor antes de encender las luces.

¿Quieres una luz más suave por la noche? Toca **Al detectar movimiento**, elige un ambiente y toca **Conectar**.`,
    },
  },
  zentrio_sensors: {
    title: 'Sensores Zentrio',
    description1: {
      text: `# Sensores Zentrio
Algunas cajas tienen un puerto de sensor para un interruptor, un regulador o un sensor de movimiento en tus muebles.

1: Conecta el sensor al puerto de sensor de la caja.
2: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
3: Abre la página de la caja y su menú, y toca **Reconfigurar**.
4: Activa **Puerto de sensor** y toca **Siguiente**.
5: Abre la página del sensor, que ya está en tu lista de dispositivos, y toca **Conectar**.
6: Elige qué controla el sensor. Puede ser cualquier grupo o habitación, no solo las luces de esta caja.`,
    },
  },
  modul_q: {
    title: 'Modul Q - Lámpara de techo',
    description1: {
      text: `# Modul Q - Lámpara de techo
Modul Q es una lámpara de techo de Rozize con blanco regulable: eliges entre luz cálida y fría.

- **Brillo:** abre la página de la luz y arrastra el anillo.
- **Tono de blanco:** abre la página de la luz y toca **Temperatura de color**.
- **Después de un corte de luz:** abre el menú de la luz, toca **Ajustes** y elige cómo se enciende.

**Advertencia:** esta lámpara se conecta a la red eléctrica. Encarga la instalación a un electricista cualificado.`,
    },
  },
  cubic: {
    title: 'Cubic - Lámpara de techo',
    description1: {
      text: `# Cubic - Lámpara de techo
Cubic es una lámpara de techo de Rozize con blanco regulable: eliges entre luz cálida y fría.

- **Brillo:** abre la página de la luz y arrastra el anillo.
- **Tono de blanco:** abre la página de la luz y toca **Temperatura de color**.
- **Después de un corte de luz:** abre el menú de la luz, toca **Ajustes** y elige cómo se enciende.

**Advertencia:** esta lámpara se conecta a la red eléctrica. Encarga la instalación a un electricista cualificado.`,
    },
  },
  q_four: {
    title: 'Q Four - Lámpara de techo',
    description1: {
      text: `# Q Four - Lámpara de techo
Q Four es una lámpara de techo de Rozize con blanco regulable: eliges entre luz cálida y fría.

- **Brillo:** abre la página de la luz y arrastra el anillo.
- **Tono de blanco:** abre la página de la luz y toca **Temperatura de color**.
- **Después de un corte de luz:** abre el menú de la luz, toca **Ajustes** y elige cómo se enciende.

**Advertencia:** esta lámpara se conecta a la red eléctrica. Encarga la instalación a un electricista cualificado.`,
    },
  },
  zen: {
    title: 'ZEN - Lámpara de suelo',
    description1: {
      text: `# ZEN - Lámpara de suelo
ZEN es una lámpara de Rozize que se pone en el suelo. Tiene blanco regulable: eliges entre luz cálida y fría.

- **Brillo:** abre la página de la luz y arrastra el anillo.
- **Tono de blanco:** abre la página de la luz y toca **Temperatura de color**.
- **Después de un corte de luz:** abre el menú de la luz, toca **Ajustes** y elige cómo se enciende.

_Consejo_: Apaga la luz en la app o con un interruptor y déjala enchufada. Sin corriente no puede reenviar mensajes a otros dispositivos.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
El Lighting Pad Lounge de Rozize tiene dos luces, una hacia abajo y otra hacia arriba, y un sensor para cada una. En la app las encuentras al abrir el Lighting Pad:

- **Luz directa** y **Luz indirecta:** ajusta el brillo y el tono de blanco de cada luz.
- **Sensor directo** y **Sensor indirecto:** al principio, los sensores controlan las luces del propio Lighting Pad.

# Hacer que un sensor controle otra cosa
1: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
2: Abre la página del sensor.
3: Toca el icono de cambio en la sección **Controles**.
4: Elige un grupo, una habitación o algunos dispositivos.

Si no necesitas los sensores, toca **Desactivar sensores** en la página del Lighting Pad.`,
    },
  },
  gateway: {
    title: 'Gateway y Amazon Alexa',
    description1: {
      text: `# Gateway y Amazon Alexa
El Linvo Mesh Gateway conecta tu red a Internet. Así puedes controlar tus dispositivos con la voz por medio de Amazon Alexa.

# Configurar el gateway
1: Añade el gateway como cualquier otro dispositivo.
2: Conéctalo a tu router con un cable Ethernet.
3: Pasa al modo de control. En la página de inicio, en **Configurar el gateway**, toca **Empezar la configuración** y sigue los pasos. Necesitas una cuenta Linvo Cloud, que puedes crear en el proceso.

# WiFi en vez de cable
Abre los ajustes en el modo de instalación y toca **Ajustes para expertos**. Activa **Activar ajustes para expertos** y después **Activar la opción WiFi**. La configuración del gateway muestra ahora el botón **Usar WiFi**.

# Vincular Alexa
1: Instala la app Alexa e inicia sesión con tu cuenta de Amazon.
2: Pasa al modo de control. Abre los ajustes y toca **Gateway**.
3: Toca **Vincular skill de Alexa**.
4: Permite que Alexa controle tus dispositivos.
5: Deja que Alexa busque dispositivos nuevos.

Ya puedes decir, por ejemplo: «Alexa, enciende la cocina».`,
    },
  },
  ledvance_socket: {
    title: 'Enchufe Ledvance',
    description1: {
      text: `# Enchufe Ledvance
Con este enchufe puedes encender y apagar cualquier lámpara o aparato en la app.

1: Conecta el enchufe y añádelo como cualquier otro dispositivo.
2: Abre la página del enchufe y toca el botón para encenderlo o apagarlo.

Puedes poner el enchufe en habitaciones y grupos junto con tus dispositivos Orvanta, pero no en escenas.`,
    },
  },
  jung_wallswitch: {
    title: 'Interruptor de pared JUNG HOME',
    description1: {
      text: `# Interruptor de pared JUNG HOME
_Nota_: Los productos JUNG HOME no están fabricados por ORVANTA. ORVANTA no influye en su hardware ni en su firmware. Su firmware solo se actualiza en la app de Jung.

**Advertencia:** este producto se conecta a la red eléctrica. Encarga la instalación a un electricista cualificado.

## Configurar el interruptor
1: Añade el interruptor como cualquier otro dispositivo. Si no está en la lista, quítalo primero de la app de Jung y restablécelo.
2: Abre la página del interruptor. Si la imagen no coincide con tu interruptor, toca **Cambiar disposición** y elige tus botones o basculantes.
3: Toca **Configuración rápida** para conectar todos los botones a la vez, o **Personalizar** para conectar cada botón por separado.

## Conviene saber
El interruptor conoce dos gestos: pulsar y mantener.`,
    },
  },
  jung_socket: {
    title: 'Enchufe SCHUKO JUNG HOME',
    description1: {
      text: `# Enchufe SCHUKO JUNG HOME
_Nota_: Los productos JUNG HOME no están fabricados por ORVANTA. ORVANTA no influye en su hardware ni en su firmware. Su firmware solo se actualiza en la app de Jung.

**Advertencia:** este producto se conecta a la red eléctrica. Encarga la instalación a un electricista cualificado.

## Configurar el enchufe
1: Añade el enchufe como cualquier otro dispositivo. Si no está en la lista, quítalo primero de la app de Jung y restablécelo.
2: Abre la página del enchufe. Si la app indica que aún no está configurado, toca **Configurar**.
3: Toca el botón para encender o apagar el enchufe.

## Conviene saber
Puedes poner el enchufe en habitaciones y grupos, pero no en escenas. Sus programas deben repetirse al menos un día a la semana.`,
    },
  },
  steinel_devices: {
    title: 'Dispositivos Steinel',
    description1: {
      text: `# Dispositivos Steinel
Puedes usar luces y sensores de movimiento Steinel con Bluetooth Mesh junto con tus otros dispositivos. Añádelos como cualquier otro dispositivo.

- **Luces:** abre la página de la luz para encenderla, apagarla o regularla.
- **Luces con sensor:** la luz y su sensor son dispositivos separados en tu lista.
- **Sensores:** abre la página del sensor, toca **Conectar** y elige qué controla.

**Advertencia:** estos dispositivos se conectan a la red eléctrica. Encarga la instalación a un electricista cualificado.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# Interruptor EnOcean
Un interruptor EnOcean no necesita pila. Un dispositivo cercano conectado a la corriente recibe su señal y la reenvía.`,
    },
  },
};
