package linvo.phone

import android.graphics.Typeface
import android.text.TextPaint
import com.facebook.react.views.text.ReactTypefaceUtils
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record

class MeasuredFont : Record {
  @Field val fontSize: Float = 14f
  @Field val fontFamily: String? = null
  @Field val fontWeight: String? = null
  @Field val letterSpacing: Float = 0f
}

class TextMeasurer : Module() {
  override fun definition() = ModuleDefinition {
    Name("TextMeasurer")

    Function("measureWidth") { text: String, font: MeasuredFont ->
      val resources = (appContext.reactContext ?: throw Exceptions.ReactContextLost()).resources
      // Widths are whole pixels for each letter, so the text has to be as large as on the screen.
      val density = resources.displayMetrics.density
      val paint = TextPaint(TextPaint.ANTI_ALIAS_FLAG)
      paint.textSize = font.fontSize * density
      paint.typeface = ReactTypefaceUtils.applyStyles(
        null,
        Typeface.NORMAL,
        ReactTypefaceUtils.parseFontWeight(font.fontWeight),
        font.fontFamily,
        resources.assets,
      )
      (paint.measureText(text) / density + font.letterSpacing * text.length).toDouble()
    }
  }
}
