import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Habitaciones',
    description1: {
      text: `# Habitaciones
Cada dispositivo pertenece a una habitación. En el modo de control, la página de inicio muestra tus habitaciones: toca el icono de una habitación para encender o apagar todas sus luces, o abre la habitación para regularlas.

# Poner un dispositivo en otra habitación
1: Pasa al modo de instalación y abre la pestaña **Dispositivos**.
2: Abre el dispositivo y el menú de arriba.
3: Toca **Mover a otra habitación** y elige la habitación.

Para mover varios dispositivos a la vez, abre los ajustes en el modo de instalación. Toca **Ajustes de la red** y después **Habitaciones**. Abre la habitación y elige **Mover dispositivos** en su menú.

Cómo añadir una habitación se explica en la página **Crear habitación**.

# Favoritos
Tus grupos, escenas y dispositivos favoritos están en la página de inicio. Para añadir uno, pasa al modo de control, ábrelo y toca la estrella de arriba. Toca otra vez la estrella para quitarlo.`,
    },
  },
  groups: {
    title: 'Grupos',
    description1: {
      text: `# Grupos
Con un grupo controlas varios dispositivos a la vez, incluso en distintas habitaciones. Un dispositivo puede pertenecer a varios grupos.

1: Abre la pestaña **Grupos** y toca **Crear grupo** o el signo más.
2: Elige los dispositivos.
3: Da un nombre y un icono al grupo.
4: Toca **Crear grupo** o **Añadir** y espera a que el grupo se guarde en sus dispositivos.

# Cambiar un grupo
Abre el grupo y su menú. **Renombrar** cambia el nombre y el icono, **Editar** los dispositivos.

# ¿No puedes elegir un dispositivo?
Cada dispositivo tiene sitio para un número fijo de grupos. Quítalo primero de otro grupo.`,
    },
  },
  scenes: {
    title: 'Escenas',
    description1: {
      text: `# Escenas
Una escena recuerda cómo has ajustado tus luces. Un toque, y todo queda igual.

1: Abre la pestaña **Escenas** y toca **Crear escena** o el signo más.
2: Elige los dispositivos.
3: Ajusta cada dispositivo como quieras.
4: Da un nombre y un icono a la escena, y toca **Crear escena** o **Siguiente**.

También puedes activar escenas con los botones de tus interruptores y mandos, con un programa o con la voz.

# Ambientes
Cada red tiene cuatro ambientes para todas sus luces: **Intenso**, **Tenue**, **Noche** y **Acogedor**. Para cambiarlos, abre los ajustes y toca **Ajustes de la red** y después **Ambientes**.`,
    },
  },
  scheduling: {
    title: 'Programación horaria',
    description1: {
      text: `# Programación horaria
Con un programa, tus dispositivos se encienden y se apagan solos.

1: Pasa al modo de control y abre la pestaña **Programas**.
2: Toca **Crear programa** o el signo más y escribe un nombre.
3: Elige una habitación, un grupo, una escena o todos los dispositivos.
4: Elige qué debe ocurrir y cuándo. También puedes fijar cuándo termina.
5: Elige los días en los que se repite el programa y toca **Crear** o **Guardar**.

El programa se guarda en tus dispositivos. Funciona aunque tu teléfono esté apagado o fuera de casa.

# Conviene saber
- Sin días de repetición, un programa se ejecuta una sola vez.
- Los dispositivos Jung necesitan al menos un día de repetición.
- Después de un corte de luz, abre la app y conéctate a tu red para que tus dispositivos vuelvan a tener la hora correcta.
- Abre la app en casa al menos cada seis meses. Tus dispositivos solo conocen el próximo cambio de hora.`,
    },
  },
  poweroff_behaviour: {
    title: 'Después de un corte de luz',
    description1: {
      text: `# Después de un corte de luz
Tú eliges qué hacen tus luces cuando vuelve la corriente:

- **Apagado:** las luces siguen apagadas.
- **Último estado:** las luces quedan como estaban.
- **Estado propio:** cada luz se enciende con el brillo y el color que le hayas dado.

# Para todas las luces
Abre los ajustes y toca **Ajustes de la red** y después **Después de un corte de luz**. Tu elección se aplica a las luces que añadas a partir de ahora. Para cambiar también las que ya tienes, toca **Aplicar a todos los dispositivos**.

# Para una sola luz
1: Ajusta la luz con el brillo y el color con los que debe encenderse.
2: Abre su menú, toca **Ajustes** y después **Después de un corte de luz**.
3: Elige **Estado propio** y toca **Usar ajustes actuales**.`,
    },
  },
  lock_mode: {
    title: 'Bloquear la app',
    description1: {
      text: `# Bloquear la app
Bloquea la app para proteger tu red de cambios no deseados, por ejemplo de niños o invitados. Todos pueden seguir controlando tus dispositivos, pero nadie puede añadir, cambiar ni eliminar nada.

1: Pasa al modo de control y abre los ajustes.
2: Toca **Bloquear** y después **Activar**.
3: Introduce un PIN de cuatro cifras y vuelve a introducirlo para confirmarlo.

# Desbloquear la app
Abre los ajustes, toca **Desbloquear** e introduce tu PIN. Así también se borra el PIN: la próxima vez eliges uno nuevo.

**Importante:** recuerda tu PIN. La app no puede mostrártelo.

**¿Has olvidado el PIN?** Elimina la app e instálala de nuevo. Así también se eliminan tus redes de este teléfono, por lo que antes debes asegurarte de que estén en otro teléfono o en la nube.`,
    },
  },
  network_management: {
    title: 'Gestionar redes',
    description1: {
      text: `# Gestionar redes
Puedes tener varias redes, por ejemplo para tu casa y tu oficina. La app controla una cada vez.

Para ver todas tus redes, abre los ajustes y toca **Salir**. Después toca una red:

- **Conectar** la abre. Antes, elige el modo de instalación o el modo de control.
- **Compartir** se la envía a otra persona.
- **Archivar** la pone en las redes archivadas. Toca **Desarchivar** para volver a usarla.
- **Olvidar** la quita de este teléfono. Los dispositivos siguen funcionando, pero este teléfono ya no puede controlarlos.

**Importante:** sin su archivo, una red olvidada se pierde para siempre, y tienes que restablecer y volver a añadir todos los dispositivos. Compártela antes y guarda el archivo en un lugar seguro.

# Redes en la nube
Una red con gateway también se guarda en tu cuenta Linvo Cloud. Para cargarla en otro teléfono, abre allí los ajustes y toca el símbolo de cuenta de arriba. Inicia sesión, toca **Redes sincronizadas** y después el símbolo de descarga junto a la red.

Si ese teléfono aún no tiene ninguna red, crea primero una nueva en él. Después puedes quitarla con **Olvidar**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Los desarrolladores pueden acceder a las redes de su cuenta Linvo Cloud por medio de una API web. Su dirección es ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
El contenido se añadirá pronto.`,
    },
  },
  app20: {
    title: 'Novedades de la app 2.0',
    description1: {
      text: `# Novedades de la app 2.0
La versión 2 es una app nueva de principio a fin:

- **Modo de instalación y modo de control:** uno para construir tu red y otro para cada día.
- **Página de inicio:** tus favoritos y habitaciones de un vistazo.
- Las **escenas** pueden incluir dispositivos de todas tus habitaciones.
- Los **programas** encienden y apagan tus dispositivos solos.
- **Linvo Cloud:** controla tus dispositivos con la voz por medio de Amazon Alexa.
- **Claro y oscuro:** elige el tema que te guste o deja que siga a tu teléfono.

¿Tienes una red de la primera app? La página **Migración de la app 1.x a la 2.x** te muestra cómo traerla.`,
    },
  },
  mesh_network: {
    title: '¿Qué es una «red Mesh»?',
    description1: {
      text: `# ¿Qué es una red Mesh?
En una red Mesh, cada dispositivo puede reenviar mensajes a los demás. Tu teléfono solo tiene que llegar a un dispositivo, y el mensaje encuentra su camino por la casa.

- **Sin necesidad de Internet:** tus dispositivos se comunican por Bluetooth.
- **Gran alcance:** cada dispositivo conectado a la corriente amplía la red.
- **Fiable:** si falla un dispositivo, los mensajes toman otro camino.
- **Segura:** todos los mensajes están cifrados. Solo los teléfonos con tu red pueden controlar tus dispositivos.`,
    },
  },
  network_range: {
    title: 'Alcance',
    description1: {
      text: `# Alcance
Hasta dónde llega un dispositivo depende de tu casa. Las paredes, los techos y el metal debilitan la señal; el espacio abierto no.

Los dispositivos conectados a la corriente reenvían mensajes. Cada uno que añades amplía tu red.

# Si un dispositivo está sin conexión
- Comprueba que ningún dispositivo se haya quedado sin corriente. No cortes la corriente de tus luces para apagarlas. Usa la app o un interruptor de tu red.
- Añade un dispositivo conectado a la corriente entre él y el siguiente.
- Acércate a tus dispositivos con el teléfono.

Hay más consejos en la página **Colocar bien el dispositivo**.`,
    },
  },
  supported_langauges: {
    title: 'Idiomas disponibles',
    description1: {
      text: `# Idiomas disponibles
La app habla:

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

Sigue el idioma de tu teléfono. Si aún no habla ese idioma, toma el siguiente de la lista de idiomas de tu teléfono y, si no, el inglés.

Para cambiar el idioma, cámbialo en los ajustes de tu teléfono y reinicia la app.`,
    },
  },
  supported_os: {
    title: 'Sistemas operativos compatibles',
    description1: {
      text: `# Sistemas operativos compatibles
- **Android:** versión 7 o posterior
- **iPhone y iPad:** iOS o iPadOS 16.4 o posterior

Tu teléfono o tableta necesita Bluetooth. Mantén su sistema al día para tener la mejor conexión.

# ¿Por qué pide Android mi ubicación?
Hasta Android 11, las apps necesitan acceder a la ubicación para encontrar dispositivos Bluetooth. Esta app no usa tu ubicación para nada más.`,
    },
  },
  mainspowered_devices: {
    title: 'Dispositivos conectados a la corriente',
    description1: {
      text: `# Dispositivos conectados a la corriente
Las luces, las cajas, los enchufes y el gateway tienen siempre corriente. Hacen dos trabajos: el suyo y reenviar mensajes a otros dispositivos. Cuantos más tengas, mejor funciona tu red.

No cortes su corriente para apagar las luces. Usa la app, un interruptor o un sensor. Un dispositivo sin corriente no puede

- ser controlado,
- reenviar mensajes,
- iniciar un programa.

**Advertencia:** encarga a un electricista cualificado la instalación de los dispositivos que se conectan a la red eléctrica.`,
    },
  },
  batteypowered_devices: {
    title: 'Dispositivos con pilas',
    description1: {
      text: `# Dispositivos con pilas
Los interruptores de pared, los mandos y algunos sensores funcionan con pilas. Para ahorrar energía, duermen casi todo el tiempo y solo se despiertan cuando los usas. No reenvían mensajes.

# Despertar un dispositivo
Cuando cambias los ajustes de un dispositivo, la app te pide que lo despiertes:

- **Interruptores y mandos:** mantén pulsado cualquier botón hasta que el dispositivo se conecte.
- **Sensores:** mueve la mano delante del sensor.

# Revisar la pila
Pasa al modo de instalación y abre la pestaña **Dispositivos**. Abre el dispositivo y su menú, y toca **Revisar pila**. La app también te avisa en la página de inicio cuando una pila se está agotando.`,
    },
  },
  group_management: {
    title: 'Gestionar grupos',
    description1: {
      text: `Abre la pestaña **Grupos** para crear un grupo y cambiar sus dispositivos.`,
    },
  },
  reset_update: {
    title: 'Restablecer y actualizar',
    subtitle: 'Restablece o actualiza tus dispositivos',
    description1: {
      title: 'Restablecer o actualizar un dispositivo',
      text: `Elimina un dispositivo en la app para restablecerlo. Para actualizar tus dispositivos, abre el **Panel** y toca **Actualizar firmware**.`,
    },
  },
  time_based_functionality: {
    title: 'Programas',
    subtitle: 'Deja que tus dispositivos se enciendan y se apaguen solos',
    description1: {
      title: 'Crear un programa',
      text: `Abre la pestaña **Programas** en el modo de control para encender y apagar dispositivos a ciertas horas.`,
    },
  },
  supported: {
    langauges: {
      title: 'Idiomas',
      subtitle: 'Idiomas de la app',
      description1: {
        title: 'Cambiar el idioma',
        text: `La app habla el idioma de tu teléfono, o inglés si no conoce ese idioma.`,
      },
    },
    devices: {
      title: 'Dispositivos',
      subtitle: 'Dispositivos que funcionan con la app',
      description1: {
        title: 'Dispositivos compatibles',
        text: `La app funciona con dispositivos Orvanta para Linvo Mesh y con algunos dispositivos de otros fabricantes.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Red Mesh',
      subtitle: 'Cómo se comunican tus dispositivos',
      description1: {
        title: '¿Qué es una red Mesh?',
        text: `En una red Mesh, los dispositivos se reenvían los mensajes. Tu teléfono solo tiene que llegar a uno de ellos.`,
      },
    },
    provisioning: {
      title: 'Añadir dispositivos',
      subtitle: 'Cómo entra un dispositivo en tu red',
      description1: {
        title: '¿Qué ocurre cuando añades un dispositivo?',
        text: `Cuando añades un dispositivo, recibe las claves de tu red. Desde ese momento solo escucha a tu red.`,
      },
    },
  },
};
