Pod::Spec.new do |s|
  s.name           = 'LinvoPhone'
  s.version        = '1.0.0'
  s.summary        = 'Facilities of the phone that no package brings'
  s.license        = 'UNLICENSED'
  s.author         = 'Orvanta'
  s.homepage       = 'https://linvo.example'
  s.platforms      = { :ios => '16.4' }
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'
  s.dependency 'NordicDFU', '~> 4.16'

  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
