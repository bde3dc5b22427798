Pod::Spec.new do |s|
  s.name         = 'AppExit'
  s.version      = '1.0.0'
  s.summary      = 'Ends the app.'
  s.author       = 'Velmora'
  s.homepage     = 'https://velmora.example'
  s.platforms    = { :ios => '16.4' }
  s.source       = { git: '' }
  s.source_files = '*.swift'
  s.static_framework = true

  s.dependency 'ExpoModulesCore'
end
