import ExpoModulesCore
import React

struct MeasuredFont: Record {
  @Field var fontSize: Double = 14
  @Field var fontFamily: String?
  @Field var fontWeight: String?
  @Field var letterSpacing: Double = 0
}

public class TextMeasurer: Module {
  public func definition() -> ModuleDefinition {
    Name("TextMeasurer")

    Function("measureWidth") { (text: String, font: MeasuredFont) -> Double in
      var description: [String: Any] = ["fontSize": font.fontSize]
      description["fontFamily"] = font.fontFamily
      description["fontWeight"] = font.fontWeight
      let attributes: [NSAttributedString.Key: Any] = [
        .font: RCTConvert.uiFont(description) as Any,
        .kern: font.letterSpacing,
      ]
      return Double((text as NSString).size(withAttributes: attributes).width)
    }
  }
}
