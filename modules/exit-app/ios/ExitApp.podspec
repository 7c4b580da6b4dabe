Pod::Spec.new do |s|
  s.name = 'ExitApp'
  s.version = '1.0.0'
  s.summary = 'Ends the app on an iPhone'
  s.license = 'None'
  s.author = 'Orvela'
  s.homepage = 'https://orvela.example'
  s.source = { git: '' }
  s.platforms = { ios: '16.4' }
  s.swift_version = '5.9'
  s.static_framework = true
  s.source_files = '*.swift'
  s.dependency 'ExpoModulesCore'
end
