// Made by tools/licences, which `npm run fix` runs. Fingerprint 41c639b422003d6f
export const ossLicense: string = `

Open source licenses

The following software under the MIT License is included in this app.

@babel/runtime
Copyright (c) 2014-present Sebastian McKenzie and other contributors

@expo-google-fonts/orbitron
Copyright (c) 2020 Expo

@expo/cli
expo
expo-application
expo-asset
expo-audio
expo-constants
expo-device
expo-document-picker
expo-file-system
expo-font
expo-haptics
expo-image-manipulator
expo-image-picker
expo-intent-launcher
expo-keep-awake
expo-localization
expo-location
expo-modules-core
expo-network
expo-notifications
expo-sharing
expo-splash-screen
expo-store-review
expo-system-ui
Copyright (c) 2015-present 650 Industries, Inc. (aka Expo)

@noble/hashes
Copyright (c) 2022 Paul Miller (https://paulmillr.com)

@quidone/react-native-wheel-picker
Copyright (c) 2023 Quidone React Native Wheel Picker

@react-native-async-storage/async-storage
Copyright (c) 2015-present, Facebook, Inc.

@react-native-community/slider
Copyright (c) react-native-community

@react-native/asset-utils
@react-native/js-polyfills
@react-native/normalize-colors
@react-native/virtualized-lists
react
react-is
react-native
scheduler
Copyright (c) Meta Platforms, Inc. and affiliates.

@react-navigation/core
@react-navigation/elements
@react-navigation/native
@react-navigation/routers
@react-navigation/stack
Copyright (c) 2017 React Navigation Contributors

@rozhkov/react-useful-hooks
Copyright (c) 2023 Rozhkov React Useful Hooks Contributors

abort-controller
Copyright (c) 2017 Toru Nagashima

ansi-regex
Copyright (c) Sindre Sorhus <sindresorhus@gmail.com> (sindresorhus.com)

base64-js
Copyright (c) 2014 Jameson Little

color
Copyright (c) 2012 Heather Arthur

color-convert
Copyright (c) 2011-2016 Heather Arthur <fayearthur@gmail.com>

color-name
Copyright (c) 2015 Dmitry Ivanov

color-string
Copyright (c) 2011 Heather Arthur <fayearthur@gmail.com>

default-values
Copyright (c) 2023 Default Values Contributors

dijkstrajs
Copyright (C) 2008

escape-string-regexp
Copyright (c) Sindre Sorhus <sindresorhus@gmail.com> (https://sindresorhus.com)

event-target-shim
Copyright (c) 2015 Toru Nagashima

fast-deep-equal
Copyright (c) 2017 Evgeny Poberezkin

flow-enums-runtime
Copyright (c) Facebook, Inc. and its affiliates.

invariant
Copyright (c) 2013-present, Facebook, Inc.

is-arrayish
Copyright (c) 2015 JD Ballard

jotai
Copyright (c) 2020 Poimandres

js-yaml
Copyright (C) 2011-2015 by Vitaly Puzrin

memoize-one
Copyright (c) 2019 Alexander Reardon

metro-runtime
Copyright (c) the authors of metro-runtime

mitt
Copyright (c) 2021 Jason Miller

nanoid
Copyright 2017 Andrey Sitnik <andrey@sitnik.ru>

nitro-core
react-native-nitro-modules
Copyright (c) 2024 Marc Rousavy

nullthrows
Copyright (c) 2016 Andres Suarez

promise
Copyright (c) 2014 Forbes Lindesay

qrcode
Copyright (c) 2012 Ryan Day

react-freeze
Copyright (c) 2021 Software Mansion

react-native-gesture-handler
react-native-reanimated
Copyright (c) 2016 Software Mansion <swmansion.com>

react-native-haptic-feedback
Copyright (c) 2018 Michael Kuczera

react-native-is-edge-to-edge
Copyright (c) 2024 Mathieu Acthernoene

react-native-maps
Copyright (c) 2015 Airbnb

react-native-nitro-image
react-native-vision-camera
react-native-vision-camera-barcode-scanner
Copyright (c) Marc Rousavy

react-native-permissions
Copyright (c) 2019 Mathieu Acthernoene

react-native-qrcode-svg
Copyright (c) 2016 JerryShen

react-native-safe-area-context
Copyright (c) 2019 Th3rd Wave

react-native-screens
Copyright (c) 2018 Software Mansion <swmansion.com>

react-native-sortables
Copyright (c) Mateusz Łopaciński

react-native-svg
Copyright (c) [2015-2016] [Horcrux]

react-native-view-shot
Copyright (c) 2016 Gaëtan Renaudeau

react-native-vision-camera-face-detector
Copyright (c) luicfrr

react-native-volume-manager
Copyright (c) 2021 Hirbod Mirjavadi

react-native-worklets
Copyright (c) 2024 nobody

regenerator-runtime
Copyright (c) 2014-present, Facebook, Inc.

simple-swizzle
Copyright (c) 2015 Josh Junon

stacktrace-parser
Copyright (c) 2014-2019 Georg Tavonius

use-latest-callback
Copyright (c) 2023 Satyajit Sahoo

warn-once
Copyright (c) 2022 Satyajit Sahoo

whatwg-fetch
Copyright (c) 2014-2023 GitHub, Inc.

whatwg-url-minimum
Copyright (c) Phil Pluckthun,
Copyright (c) 650 Industries, Inc. (aka Expo),
Copyright (c) Sebastian Mayr

------------
Permission is hereby granted, free of charge, to any person obtaining a copy of this software and associated documentation files (the "Software"), to deal in the Software without restriction, including without limitation the rights to use, copy, modify, merge, publish, distribute, sublicense, and/or sell copies of the Software, and to permit persons to whom the Software is furnished to do so, subject to the following conditions:

The above copyright notice and this permission notice shall be included in all copies or substantial portions of the Software.

THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE SOFTWARE.
------------

The following software under the ISC License is included in this app.

@ungap/structured-clone
Copyright (c) 2021, Andrea Giammarchi, @WebReflection

Lucide
Copyright (c) 2026 Lucide Icons and Contributors

semver
Copyright (c) Isaac Z. Schlueter and Contributors

------------
Permission to use, copy, modify, and/or distribute this software for any purpose with or without fee is hereby granted, provided that the above copyright notice and this permission notice appear in all copies.

THE SOFTWARE IS PROVIDED "AS IS" AND THE AUTHOR DISCLAIMS ALL WARRANTIES WITH REGARD TO THIS SOFTWARE INCLUDING ALL IMPLIED WARRANTIES OF MERCHANTABILITY AND FITNESS. IN NO EVENT SHALL THE AUTHOR BE LIABLE FOR ANY SPECIAL, DIRECT, INDIRECT, OR CONSEQUENTIAL DAMAGES OR ANY DAMAGES WHATSOEVER RESULTING FROM LOSS OF USE, DATA OR PROFITS, WHETHER IN AN ACTION OF CONTRACT, NEGLIGENCE OR OTHER TORTIOUS ACTION, ARISING OUT OF OR IN CONNECTION WITH THE USE OR PERFORMANCE OF THIS SOFTWARE.
------------

The following software under the SIL Open Font License 1.1 is included in this app.

@expo-google-fonts/orbitron (font)
Copyright 2018 The Orbitron Project Authors (https://github.com/theleagueof/orbitron), with Reserved Font Name: "Orbitron"

------------
This Font Software is licensed under the SIL Open Font License, Version 1.1. This license is copied below, and is also available with a FAQ at: http://scripts.sil.org/OFL

SIL OPEN FONT LICENSE Version 1.1 - 26 February 2007

PREAMBLE The goals of the Open Font License (OFL) are to stimulate worldwide development of collaborative font projects, to support the font creation efforts of academic and linguistic communities, and to provide a free and open framework in which fonts may be shared and improved in partnership with others.

The OFL allows the licensed fonts to be used, studied, modified and redistributed freely as long as they are not sold by themselves. The fonts, including any derivative works, can be bundled, embedded, redistributed and/or sold with any software provided that any reserved names are not used by derivative works. The fonts and derivatives, however, cannot be released under any other type of license. The requirement for fonts to remain under this license does not apply to any document created using the fonts or their derivatives.

DEFINITIONS "Font Software" refers to the set of files released by the Copyright Holder(s) under this license and clearly marked as such. This may include source files, build scripts and documentation.

"Reserved Font Name" refers to any names specified as such after the copyright statement(s).

"Original Version" refers to the collection of Font Software components as distributed by the Copyright Holder(s).

"Modified Version" refers to any derivative made by adding to, deleting, or substituting -- in part or in whole -- any of the components of the Original Version, by changing formats or by porting the Font Software to a new environment.

"Author" refers to any designer, engineer, programmer, technical writer or other person who contributed to the Font Software.

PERMISSION & CONDITIONS Permission is hereby granted, free of charge, to any person obtaining a copy of the Font Software, to use, study, copy, merge, embed, modify, redistribute, and sell modified and unmodified copies of the Font Software, subject to the following conditions:

1) Neither the Font Software nor any of its individual components, in Original or Modified Versions, may be sold by itself.

2) Original or Modified Versions of the Font Software may be bundled, redistributed and/or sold with any software, provided that each copy contains the above copyright notice and this license. These can be included either as stand-alone text files, human-readable headers or in the appropriate machine-readable metadata fields within text or binary files as long as those fields can be easily viewed by the user.

3) No Modified Version of the Font Software may use the Reserved Font Name(s) unless explicit written permission is granted by the corresponding Copyright Holder. This restriction only applies to the primary font name as presented to the users.

4) The name(s) of the Copyright Holder(s) or the Author(s) of the Font Software shall not be used to promote, endorse or advertise any Modified Version, except to acknowledge the contribution(s) of the Copyright Holder(s) and the Author(s) or with their explicit written permission.

5) The Font Software, modified or unmodified, in part or in whole, must be distributed entirely under this license, and must not be distributed under any other license. The requirement for fonts to remain under this license does not apply to any document created using the Font Software.

TERMINATION This license becomes null and void if any of the above conditions are not met.

DISCLAIMER THE FONT SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO ANY WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT OF COPYRIGHT, PATENT, TRADEMARK, OR OTHER RIGHT. IN NO EVENT SHALL THE COPYRIGHT HOLDER BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, INCLUDING ANY GENERAL, SPECIAL, INDIRECT, INCIDENTAL, OR CONSEQUENTIAL DAMAGES, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF THE USE OR INABILITY TO USE THE FONT SOFTWARE OR FROM OTHER DEALINGS IN THE FONT SOFTWARE.
------------

`;
