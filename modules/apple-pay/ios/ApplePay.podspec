Pod::Spec.new do |s|
  s.name           = 'ApplePay'
  s.version        = '1.0.0'
  s.summary        = "The iPhone's payment sheet"
  s.author         = ''
  s.homepage       = 'https://developer.apple.com/apple-pay/'
  s.platforms      = { :ios => '16.4' }
  s.source         = { git: '' }
  s.swift_version  = '5.9'
  s.static_framework = true
  s.frameworks     = 'PassKit'
  s.source_files   = '*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }

  s.dependency 'ExpoModulesCore'
end
