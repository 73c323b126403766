// Made by tools/licences, which `npm run fix` runs. Fingerprint 762fb3534659bc49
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

css-tree
Copyright (C) 2016-2019 by Roman Dvornov

date-fns
Copyright (c) 2021 Sasha Koss and Lesha Koss https://kossnocorp.mit-license.org

default-values
Copyright (c) 2023 Default Values Contributors

dijkstrajs
Copyright (C) 2008

dom-serializer
Copyright (c) 2014 The cheeriojs contributors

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

boolbase
Copyright (c) Felix Boehm

Lucide
Copyright (c) 2026 Lucide Icons and Contributors

semver
Copyright (c) Isaac Z. Schlueter and Contributors

------------
Permission to use, copy, modify, and/or distribute this software for any purpose with or without fee is hereby granted, provided that the above copyright notice and this permission notice appear in all copies.

THE SOFTWARE IS PROVIDED "AS IS" AND THE AUTHOR DISCLAIMS ALL WARRANTIES WITH REGARD TO THIS SOFTWARE INCLUDING ALL IMPLIED WARRANTIES OF MERCHANTABILITY AND FITNESS. IN NO EVENT SHALL THE AUTHOR BE LIABLE FOR ANY SPECIAL, DIRECT, INDIRECT, OR CONSEQUENTIAL DAMAGES OR ANY DAMAGES WHATSOEVER RESULTING FROM LOSS OF USE, DATA OR PROFITS, WHETHER IN AN ACTION OF CONTRACT, NEGLIGENCE OR OTHER TORTIOUS ACTION, ARISING OUT OF OR IN CONNECTION WITH THE USE OR PERFORMANCE OF THIS SOFTWARE.
------------

The following software under the BSD 2-Clause License is included in this app.

css-select
css-what
domelementtype
domhandler
domutils
entities
nth-check
Copyright (c) Felix Böhm

------------
Redistribution and use in source and binary forms, with or without modification, are permitted provided that the following conditions are met:

Redistributions of source code must retain the above copyright notice, this list of conditions and the following disclaimer.

Redistributions in binary form must reproduce the above copyright notice, this list of conditions and the following disclaimer in the documentation and/or other materials provided with the distribution.

THIS IS PROVIDED BY THE COPYRIGHT HOLDERS AND CONTRIBUTORS "AS IS" AND ANY EXPRESS OR IMPLIED WARRANTIES, INCLUDING, BUT NOT LIMITED TO, THE IMPLIED WARRANTIES OF MERCHANTABILITY AND FITNESS FOR A PARTICULAR PURPOSE ARE DISCLAIMED. IN NO EVENT SHALL THE COPYRIGHT HOLDER OR CONTRIBUTORS BE LIABLE FOR ANY DIRECT, INDIRECT, INCIDENTAL, SPECIAL, EXEMPLARY, OR CONSEQUENTIAL DAMAGES (INCLUDING, BUT NOT LIMITED TO, PROCUREMENT OF SUBSTITUTE GOODS OR SERVICES; LOSS OF USE, DATA, OR PROFITS; OR BUSINESS INTERRUPTION) HOWEVER CAUSED AND ON ANY THEORY OF LIABILITY, WHETHER IN CONTRACT, STRICT LIABILITY, OR TORT (INCLUDING NEGLIGENCE OR OTHERWISE) ARISING IN ANY WAY OUT OF THE USE OF THIS, EVEN IF ADVISED OF THE POSSIBILITY OF SUCH DAMAGE.
------------

The following software under the BSD 3-Clause License is included in this app.

source-map
Copyright (c) 2009-2011, Mozilla Foundation and contributors

------------
Redistribution and use in source and binary forms, with or without modification, are permitted provided that the following conditions are met:

* Redistributions of source code must retain the above copyright notice, this list of conditions and the following disclaimer.

* Redistributions in binary form must reproduce the above copyright notice, this list of conditions and the following disclaimer in the documentation and/or other materials provided with the distribution.

* Neither the names of the Mozilla Foundation nor the names of project contributors may be used to endorse or promote products derived from this software without specific prior written permission.

THIS SOFTWARE IS PROVIDED BY THE COPYRIGHT HOLDERS AND CONTRIBUTORS "AS IS" AND ANY EXPRESS OR IMPLIED WARRANTIES, INCLUDING, BUT NOT LIMITED TO, THE IMPLIED WARRANTIES OF MERCHANTABILITY AND FITNESS FOR A PARTICULAR PURPOSE ARE DISCLAIMED. IN NO EVENT SHALL THE COPYRIGHT HOLDER OR CONTRIBUTORS BE LIABLE FOR ANY DIRECT, INDIRECT, INCIDENTAL, SPECIAL, EXEMPLARY, OR CONSEQUENTIAL DAMAGES (INCLUDING, BUT NOT LIMITED TO, PROCUREMENT OF SUBSTITUTE GOODS OR SERVICES; LOSS OF USE, DATA, OR PROFITS; OR BUSINESS INTERRUPTION) HOWEVER CAUSED AND ON ANY THEORY OF LIABILITY, WHETHER IN CONTRACT, STRICT LIABILITY, OR TORT (INCLUDING NEGLIGENCE OR OTHERWISE) ARISING IN ANY WAY OUT OF THE USE OF THIS SOFTWARE, EVEN IF ADVISED OF THE POSSIBILITY OF SUCH DAMAGE.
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

The following software under the CC0-1.0 is included in this app.

mdn-data
Copyright (c) Mozilla Developer Network

------------
CC0 1.0 Universal

Statement of Purpose

The laws of most jurisdictions throughout the world automatically confer exclusive Copyright and Related Rights (defined below) upon the creator and subsequent owner(s) (each and all, an "owner") of an original work of authorship and/or a database (each, a "Work").

Certain owners wish to permanently relinquish those rights to a Work for the purpose of contributing to a commons of creative, cultural and scientific works ("Commons") that the public can reliably and without fear of later claims of infringement build upon, modify, incorporate in other works, reuse and redistribute as freely as possible in any form whatsoever and for any purposes, including without limitation commercial purposes. These owners may contribute to the Commons to promote the ideal of a free culture and the further production of creative, cultural and scientific works, or to gain reputation or greater distribution for their Work in part through the use and efforts of others.

For these and/or other purposes and motivations, and without any expectation of additional consideration or compensation, the person associating CC0 with a Work (the "Affirmer"), to the extent that he or she is an owner of Copyright and Related Rights in the Work, voluntarily elects to apply CC0 to the Work and publicly distribute the Work under its terms, with knowledge of his or her Copyright and Related Rights in the Work and the meaning and intended legal effect of CC0 on those rights.

1. Copyright and Related Rights. A Work made available under CC0 may be protected by copyright and related or neighboring rights ("Copyright and Related Rights"). Copyright and Related Rights include, but are not limited to, the following:

i. the right to reproduce, adapt, distribute, perform, display, communicate, and translate a Work;

ii. moral rights retained by the original author(s) and/or performer(s);

iii. publicity and privacy rights pertaining to a person's image or likeness depicted in a Work;

iv. rights protecting against unfair competition in regards to a Work, subject to the limitations in paragraph 4(a), below;

v. rights protecting the extraction, dissemination, use and reuse of data in a Work;

vi. database rights (such as those arising under Directive 96/9/EC of the European Parliament and of the Council of 11 March 1996 on the legal protection of databases, and under any national implementation thereof, including any amended or successor version of such directive); and

vii. other similar, equivalent or corresponding rights throughout the world based on applicable law or treaty, and any national implementations thereof.

2. Waiver. To the greatest extent permitted by, but not in contravention of, applicable law, Affirmer hereby overtly, fully, permanently, irrevocably and unconditionally waives, abandons, and surrenders all of Affirmer's Copyright and Related Rights and associated claims and causes of action, whether now known or unknown (including existing as well as future claims and causes of action), in the Work (i) in all territories worldwide, (ii) for the maximum duration provided by applicable law or treaty (including future time extensions), (iii) in any current or future medium and for any number of copies, and (iv) for any purpose whatsoever, including without limitation commercial, advertising or promotional purposes (the "Waiver"). Affirmer makes the Waiver for the benefit of each member of the public at large and to the detriment of Affirmer's heirs and successors, fully intending that such Waiver shall not be subject to revocation, rescission, cancellation, termination, or any other legal or equitable action to disrupt the quiet enjoyment of the Work by the public as contemplated by Affirmer's express Statement of Purpose.

3. Public License Fallback. Should any part of the Waiver for any reason be judged legally invalid or ineffective under applicable law, then the Waiver shall be preserved to the maximum extent permitted taking into account Affirmer's express Statement of Purpose. In addition, to the extent the Waiver is so judged Affirmer hereby grants to each affected person a royalty-free, non transferable, non sublicensable, non exclusive, irrevocable and unconditional license to exercise Affirmer's Copyright and Related Rights in the Work (i) in all territories worldwide, (ii) for the maximum duration provided by applicable law or treaty (including future time extensions), (iii) in any current or future medium and for any number of copies, and (iv) for any purpose whatsoever, including without limitation commercial, advertising or promotional purposes (the "License"). The License shall be deemed effective as of the date CC0 was applied by Affirmer to the Work. Should any part of the License for any reason be judged legally invalid or ineffective under applicable law, such partial invalidity or ineffectiveness shall not invalidate the remainder of the License, and in such case Affirmer hereby affirms that he or she will not (i) exercise any of his or her remaining Copyright and Related Rights in the Work or (ii) assert any associated claims and causes of action with respect to the Work, in either case contrary to Affirmer's express Statement of Purpose.

4. Limitations and Disclaimers.

a. No trademark or patent rights held by Affirmer are waived, abandoned, surrendered, licensed or otherwise affected by this document.

b. Affirmer offers the Work as-is and makes no representations or warranties of any kind concerning the Work, express, implied, statutory or otherwise, including without limitation warranties of title, merchantability, fitness for a particular purpose, non infringement, or the absence of latent or other defects, accuracy, or the present or absence of errors, whether or not discoverable, all to the greatest extent permissible under applicable law.

c. Affirmer disclaims responsibility for clearing rights of other persons that may apply to the Work or any use thereof, including without limitation any person's Copyright and Related Rights in the Work. Further, Affirmer disclaims responsibility for obtaining any necessary consents, permissions or other rights required for any use of the Work.

d. Affirmer understands and acknowledges that Creative Commons is not a party to this document and has no duty or obligation with respect to this CC0 or use of the Work.

For more information, please see <http://creativecommons.org/publicdomain/zero/1.0/>
------------

`;
