package linvo.platform

import android.graphics.Typeface
import android.text.TextPaint
import com.facebook.react.views.text.ReactTypefaceUtils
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

class MeasureText : Module() {
  override fun definition() = ModuleDefinition {
    Name("MeasureText")

    Function("measureWidth") { text: String, font: MeasuredFont ->
      val paint = TextPaint(TextPaint.ANTI_ALIAS_FLAG)
      paint.textSize = font.fontSize
      paint.typeface = ReactTypefaceUtils.applyStyles(
        null,
        Typeface.NORMAL,
        ReactTypefaceUtils.parseFontWeight(font.fontWeight),
        font.fontFamily,
        requireNotNull(appContext.reactContext).assets,
      )
      (paint.measureText(text) + font.letterSpacing * text.length).toDouble()
    }
  }
}
