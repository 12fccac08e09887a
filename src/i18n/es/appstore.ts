/**
 * Bundles the Spanish store listing: long and short description, release notes and the captions
 * `img1` to `img8`. The long description is a template literal, so its line breaks, blank lines
 * and leading dashes are part of the text. Its lines start at the left margin because indentation
 * would show up in the listing as spaces. A backtick or a dollar sign followed by an opening brace
 * would need escaping there. The release notes use `\n` in an ordinary string for the same effect,
 * and they quote the title of the changelog page, so both should change together.
 */
export default {
  description: `Orvanta Linvo Mesh reúne tus luces, muebles e interruptores en una sola app.

CONTRÓLALO TODO CON UN TOQUE
- Enciende, apaga y regula tus luces, y elige su tono de blanco y su color
- Controla habitaciones y grupos enteros a la vez
- Guarda tus ambientes favoritos como escenas
- Deja que los programas enciendan y apaguen tus dispositivos

TU CASA CONFIGURADA EN MINUTOS
- Añade dispositivos paso a paso, sin herramientas
- Elige qué controlan tus interruptores, mandos y sensores
- Comparte tu red con tu familia

FIABLE Y SEGURA
- Funciona por Bluetooth Mesh, sin Internet ni nube
- Todos los mensajes están cifrados
- Bloquea la app con un PIN para proteger tu red de cambios

MÁS CON EL GATEWAY
Conecta tu red a Linvo Cloud con el Linvo Mesh Gateway y controla tus dispositivos con la voz por medio de Amazon Alexa.

Para usar esta app necesitas dispositivos de ORVANTA o de uno de nuestros socios.`,
  description_short: 'Luces, muebles e interruptores en una sola app',
  release_notes:
    '¡Hola!\nGracias por usar Orvanta Linvo Mesh. Esta versión hace que la app sea más rápida y fiable.\nTodas las novedades están en la app, en «¿Qué hay de nuevo?».',
  images: {
    img1: 'Controla tu casa con un toque',
    img2: 'El ambiente perfecto para cada momento',
    img3: 'Todas tus habitaciones de un vistazo',
    img4: 'Colores y tonos de blanco a tu gusto',
    img5: 'Los programas trabajan por ti',
    img6: 'Añade dispositivos paso a paso',
    img7: 'Interruptores y sensores que hacen lo que quieres',
    img8: 'Control por voz con Amazon Alexa',
  },
};
