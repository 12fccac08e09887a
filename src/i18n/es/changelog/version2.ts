/**
 * Stores the Spanish release notes for version 2 as Markdown strings, written from newest to
 * oldest so that the key order can serve as display order. Here the key and the first heading
 * agree: drop the `v`, turn underscores into dots, and `v2_0_15` gives 2.0.15. Smaller releases
 * mark each bullet as "Novedad" or "Corrección", while 2.1.0 and 2.0.0 list their changes without
 * these words. The 2.1.0 entry also has a second heading with firmware versions, which differ from
 * the app version. Put a new release at the top, with its lines at the left margin, since
 * indentation becomes part of the string.
 */
export default {
  v2_1_6: `## 2.1.6
- Corrección: el mando conserva sus botones de escena cuando conectas un canal a otro grupo
- Corrección: los dispositivos con poca pila vuelven a aparecer en la página de inicio`,
  v2_1_5: `## 2.1.5
- Novedad: revisar la pila de un dispositivo desde su menú
- Corrección: los programas con una transición personalizada muestran el tiempo correcto`,
  v2_1_4: `## 2.1.4
- Novedad: subir certificados propios para la conexión MQTT del gateway
- Corrección: el gateway vuelve a conectarse si cambia su contraseña de WiFi
- Corrección: los textos de los ajustes del dispositivo ya no se cortan`,
  v2_1_3: `## 2.1.3
- Novedad: elegir la disposición de tu interruptor de pared JUNG HOME
- Corrección: mover varios dispositivos a otra habitación es más fiable`,
  v2_1_2: `## 2.1.2
- Corrección: escanear dos veces un código QR ya no descarga la red dos veces
- Corrección: los colores de los ambientes se ven igual en todos los dispositivos`,
  v2_1_1: `## 2.1.1
- Novedad: ver para cuántos grupos, escenas y programas tiene sitio un dispositivo
- Corrección: añadir un dispositivo ya no se interrumpe cuando se bloquea la pantalla del teléfono
- Corrección: los grupos de una red importada aparecen enseguida`,
  v2_1_0: `## 2.1.0
- Nuevo panel con una lista de tareas para tu instalación
- Resumen de todos los dispositivos y habitaciones de una red
- Configuración rápida para interruptores de pared
- Acciones separadas para pulsar, mantener y pulsar dos veces un botón
- Compatibilidad con el mando Eco con cuatro botones de escena
- Compatibilidad con el interruptor de mueble
- Compatibilidad con sensores de mueble con pila o para la red eléctrica
- Compatibilidad con interruptores, enchufes y sensores de movimiento JUNG HOME
- Compatibilidad con el herraje para puertas abatibles Plindo
- Compatibilidad con los controladores LED Quorell Mono y Quorell TW
- Ciclos de colores a tres velocidades
- Cambiar los ambientes de tu red
- Elegir todos tus favoritos en una página
- Programas con inicio y fin
- Programas que encienden y apagan tus luces poco a poco
- Mover dispositivos a otra habitación
- Actualizar uno tras otro todos los dispositivos de una habitación
- Bloquear la app con un PIN
- Conexión MQTT para el gateway
- Páginas de ayuda nuevas

## Firmware
- Versión 5.1.15 para dispositivos Orvanta
- Versión 1.6.2 para dispositivos con ESP32`,
  v2_0_15: `## 2.0.15
- Corrección: los interruptores de pared se despiertan antes cuando guardas ajustes nuevos
- Corrección: las escenas eliminadas desaparecen de los favoritos`,
  v2_0_14: `## 2.0.14
- Novedad: guardar tus colores y temperaturas de color favoritos
- Corrección: la rueda de color sigue mejor tu dedo`,
  v2_0_13: `## 2.0.13
- Novedad: configurar los sensores del Lighting Pad Lounge
- Corrección: los dispositivos renombrados muestran su nuevo nombre en todas partes`,
  v2_0_12: `## 2.0.12
- Novedad: archivar las redes que no necesitas en este momento
- Corrección: la app se conecta más rápido después de activar el Bluetooth`,
  v2_0_11: `## 2.0.11
- Novedad: mostrar la temperatura de color de tus luces en la lista de dispositivos
- Corrección: los programas alrededor de la medianoche se ejecutan en los días correctos`,
  v2_0_10: `## 2.0.10
- Novedad: activar el puerto de sensor de tu caja Zentrio en la app
- Corrección: al reconfigurar una caja Zentrio se conservan los nombres de sus dispositivos`,
  v2_0_9: `## 2.0.9
- Novedad: elegir qué hacen tus luces después de un corte de luz
- Corrección: la app pregunta antes de sustituir una red que vuelves a importar`,
  v2_0_8: `## 2.0.8
- Novedad: conectar el gateway por WiFi
- Corrección: la barra de progreso de una actualización ya no salta hacia atrás`,
  v2_0_7: `## 2.0.7
- Novedad: añadir interruptores EnOcean con su código QR
- Corrección: los grupos con muchos dispositivos se encienden y se apagan a la vez`,
  v2_0_6: `## 2.0.6
- Novedad: nuevo logotipo luminoso de Orvanta en la página de inicio
- Corrección: compartir una red funciona en todos los teléfonos Android`,
  v2_0_5: `## 2.0.5
- Novedad: compatibilidad con lámparas de techo Rozize de blanco regulable
- Corrección: las escenas se guardan también en dispositivos que antes no respondían`,
  v2_0_4: `## 2.0.4
- Novedad: nuevo logotipo luminoso de Orvanta como icono de la app
- Corrección: las habitaciones muestran el número correcto de dispositivos`,
  v2_0_3: `## 2.0.3
- Novedad: compatibilidad con bombillas Tirsa
- Corrección: regular con la rueda de control es más suave`,
  v2_0_2: `## 2.0.2
- Novedad: elegir un tema claro u oscuro
- Corrección: el teclado ya no tapa el nombre de un dispositivo`,
  v2_0_1: `## 2.0.1
- Novedad: identificar un dispositivo antes de añadirlo
- Corrección: las redes de la primera app conservan los iconos de sus habitaciones`,
  v2_0_0: `## 2.0.0
- Una app completamente nueva con un diseño renovado
- Modo de instalación para instaladores y modo de control para cada día
- Escenas con dispositivos de todas tus habitaciones
- Programas que encienden y apagan tus dispositivos solos
- Control por voz con Amazon Alexa y el Linvo Mesh Gateway`,
};
