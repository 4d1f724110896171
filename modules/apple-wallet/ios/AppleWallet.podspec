Pod::Spec.new do |s|
  s.name           = 'AppleWallet'
  s.version        = '1.0.0'
  s.summary        = 'Offers a pass to the wallet'
  s.author         = ''
  s.homepage       = 'https://example.com'
  s.platforms      = { :ios => '15.1' }
  s.source         = { git: '' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.frameworks     = 'PassKit'
  s.source_files   = '*.swift'
end
