/** What a product's page tells of each kind: "English|Arabic; label English|Arabic; …", with the labels of detailsOf.ts. */
export const descriptions: Readonly<Record<string, string>> = {
  // Clothes
  dress:
    'Cut to skim the body and move as you walk. Wear it with flat shoes by day and dress it up for the evening.|قصة تنساب على الجسم وتتحرك مع كل خطوة. يناسب الحذاء المسطح نهارًا والإطلالات الأنيقة مساءً.; fit Regular|عادية; lining Fully lined|بطانة كاملة',
  abaya:
    'A full-length abaya that falls softly from the shoulder and never clings. It is light enough for summer and comes with a matching sheila.|عباية طويلة تنسدل بنعومة من الكتف دون أن تلتصق بالجسم. خفيفة بما يكفي للصيف وتأتي مع شيلة بلونها.; fit Loose|واسعة; length 142 cm in size M|142 سم للمقاس M',
  skirt:
    'Sits at the natural waist on a band that stays flat all day. Tuck in a blouse for work or add a T-shirt at the weekend.|تستقر عند الخصر بحزام يبقى ثابتًا طوال اليوم. نسّقيها مع بلوزة للعمل أو مع تيشيرت في العطلة.; waist High|عالٍ; fastening Concealed zip|سحاب مخفي',
  blouse:
    'A light top with a soft drape and neatly finished seams. It looks as good tucked in as it does worn loose.|بلوزة خفيفة بانسدال ناعم وخياطة متقنة. أنيقة داخل البنطلون أو خارجه.; fit Relaxed|مريحة; length To the hip|حتى الورك',
  shirt:
    'Woven to stay crisp through a long, warm day. The collar keeps its shape, and the hem is long enough to stay tucked in.|نسيج يحافظ على أناقته طوال يوم حار. ياقة تحتفظ بشكلها وطول يكفي ليبقى داخل البنطلون.; fastening Buttons|أزرار; weight Light, 120 gsm|خفيف، 120 غ/م²',
  tshirt:
    'The T-shirt you reach for first: soft from the start and thick enough not to show through. It is pre-washed, so the size you buy is the size it stays.|التيشيرت الذي تختاره أولًا: ناعم من أول لبسة وغير شفاف. مغسول مسبقًا فلا يتغير مقاسه.; neck Ribbed|مضلعة; weight Medium, 180 gsm|متوسط، 180 غ/م²',
  polo: 'Smarter than a T-shirt and just as easy to wear. The knitted collar lies flat wash after wash.|أكثر أناقة من التيشيرت وبالراحة نفسها. ياقته المحبوكة تبقى مستوية بعد كل غسلة.; fit Regular|عادية; fastening Three buttons|ثلاثة أزرار',
  sweater:
    'A fine, itch-free knit for cool evenings and cold offices. Ribbed cuffs and hem spring back into shape.|حياكة ناعمة لا تسبب الحكة، للأمسيات الباردة والمكاتب المكيفة. أطراف مضلعة تعود إلى شكلها دائمًا.; fit Regular|عادية; weight Medium knit|حياكة متوسطة',
  hoodie:
    'Brushed on the inside for warmth without weight. The hood is lined and the front pockets are deep enough for a phone.|وبر داخلي ناعم يمنح الدفء دون ثقل. قبعة مبطنة وجيوب أمامية تتسع للهاتف.; fit Relaxed|مريحة; lining Brushed fleece|وبر ناعم',
  jacket:
    'An outer layer that keeps out the evening wind without feeling bulky. There is room for a jumper underneath.|طبقة خارجية تقي من رياح المساء دون إحساس بالثقل. تتسع لارتداء كنزة تحتها.; lining Fully lined|بطانة كاملة; pockets Two outside, one inside|جيبان خارجيان وجيب داخلي',
  blazer:
    'Softly tailored, with a light shoulder and a vent at the back. It sharpens up jeans as easily as it finishes a suit.|تفصيل ناعم بكتف خفيف وفتحة خلفية. يضفي أناقة على الجينز ويكمل الإطلالة الرسمية.; fit Tailored|مفصّلة; lining Half lined|نصف بطانة',
  jeans:
    'Five-pocket jeans in denim that softens with every wear. They hold their shape at the knee and do not gape at the waist.|جينز بخمسة جيوب يزداد نعومة مع كل لبسة. يحافظ على شكله عند الركبة ويثبت عند الخصر.; waist Mid-rise|متوسط الارتفاع; fastening Zip and button|سحاب وزر',
  trousers:
    'Everyday trousers in a breathable weave that resists creases. A little stretch keeps them comfortable at a desk or on a flight.|بنطلون يومي بنسيج يسمح بالتهوية ويقاوم التجعد. مرونته الخفيفة تريحك في المكتب وفي السفر.; waist Mid-rise|متوسط الارتفاع; pockets Side and back|جانبية وخلفية',
  shorts:
    'Light, roomy shorts for the hottest months. They end above the knee and dry quickly after a splash.|شورت خفيف وواسع لأشد الشهور حرارة. يصل إلى ما فوق الركبة ويجف بسرعة.; fit Regular|عادية; pockets Two at the side|جيبان جانبيان',
  robe: 'A soft wrap for slow mornings and night feeds. The tie belt adjusts as your shape changes.|روب ناعم للصباحات الهادئة ورضعات الليل. حزامه يتكيف مع تغير مقاسك.; fit Loose|واسعة; fastening Tie belt|حزام يُربط',
  pyjamas:
    'Cool, breathable nightwear with flat seams that never rub. The front buttons open with one hand.|ملابس نوم باردة بخياطة مسطحة لا تحتك بالبشرة. أزرارها الأمامية تُفتح بيد واحدة.; fit Relaxed|مريحة; fastening Buttons|أزرار',
  swimsuit:
    'Holds you firmly through lengths and waves alike. The fabric stands up to chlorine, salt and sun cream.|ثبات مريح في المسبح وبين الأمواج. قماش يقاوم الكلور والملح وواقي الشمس.; protection UPF 50+|عامل حماية 50+; lining Fully lined|بطانة كاملة',
  vest: 'Draws sweat away from the skin and dries as you train. Reflective trims help you to be seen after dark.|يسحب العرق عن البشرة ويجف أثناء التمرين. حواف عاكسة تجعلك مرئيًا بعد الغروب.; fit Athletic|رياضية; weight Light, 110 gsm|خفيف، 110 غ/م²',
  bodysuit:
    'Gentle on new skin, with no labels to scratch. The neck stretches wide and poppers make nappy changes quick.|لطيف على بشرة المولود وبلا ملصقات مزعجة. فتحة رقبة مرنة وأزرار كبس تسهّل تغيير الحفاض.; fastening Nickel-free poppers|أزرار كبس خالية من النيكل; fit Room for a nappy|تتسع للحفاض',
  sleepsuit:
    'One soft piece for naps, nights and everything between. It opens all the way down, so changes need not wake anyone.|قطعة ناعمة واحدة للقيلولة والليل وما بينهما. تُفتح بالكامل لتغيير الحفاض دون إيقاظ الصغير.; fastening Nickel-free poppers|أزرار كبس خالية من النيكل; fit Room for a nappy|تتسع للحفاض',
  socks:
    'Cushioned underfoot, with a smooth toe seam. The cuffs stay up without leaving marks.|مبطنة عند باطن القدم وبخياطة ملساء عند الأصابع. تبقى ثابتة دون أن تترك أثرًا.; size One size|مقاس واحد; features Reinforced heel and toe|كعب ومقدمة معززان',

  // Shoes
  heels:
    'A clean line and a steady heel for long evenings. Extra padding sits under the ball of the foot.|تصميم أنيق وكعب ثابت للسهرات الطويلة. بطانة إضافية تحت مقدمة القدم.; heel 8 cm|8 سم; sole Non-slip resin|راتنج مانع للانزلاق',
  sandals:
    'Open, airy and soft where the straps meet the foot. The padded footbed needs no breaking in.|صندل مفتوح بأشرطة ناعمة على القدم. نعله الداخلي المبطن مريح من أول يوم.; fit True to size|مطابقة للمقاس; sole Flexible rubber|مطاط مرن',
  boots:
    'Sturdy boots with a neat, rounded toe. They go on easily and grip well on wet pavements.|بوت متين بمقدمة مستديرة أنيقة. سهل اللبس وثابت على الأرصفة المبتلة.; heel 3.5 cm|3.5 سم; lining Soft textile|قماش ناعم',
  flats:
    'Light enough to carry in a bag and comfortable enough not to. A padded heel keeps them from rubbing.|حذاء خفيف يريح قدميك من الصباح إلى المساء. بطانة خلفية تمنع الاحتكاك.; heel 1 cm|1 سم; sole Flexible rubber|مطاط مرن',
  ballet:
    'Party shoes that can keep up with a whole afternoon of play. The round toe leaves room for growing feet.|حذاء للمناسبات يتحمل يومًا كاملًا من اللعب. مقدمته المستديرة تتسع للأقدام النامية.; lining Soft textile|قماش ناعم; sole Non-slip rubber|مطاط مانع للانزلاق',
  formal:
    'A classic shape for the office and for occasions. The cushioned insole makes a day on your feet feel shorter.|تصميم كلاسيكي للعمل والمناسبات. نعل داخلي مبطن يخفف عناء الوقوف الطويل.; fit True to size|مطابقة للمقاس; sole Stitched rubber|مطاط مخيط',
  trainers:
    'Springy underfoot and padded at the ankle. The insole lifts out for airing.|نعل مرن يمتص الصدمات وبطانة حول الكاحل. يمكن إخراج النعل الداخلي للتهوية.; lining Breathable mesh|شبك يسمح بالتهوية; sole Foam and rubber|إسفنج ومطاط',
  hikingboots:
    'Made for wadis, gravel and long city walks. The high collar supports the ankle and keeps sand out.|مصمم للأودية والحصى والمشي الطويل في المدينة. رقبته العالية تدعم الكاحل وتمنع دخول الرمل.; fastening Laces|رباط; sole Grippy rubber|مطاط قوي الثبات',
  slippers:
    'For the pool, the beach and the walk between them. They weigh next to nothing and dry in minutes.|للمسبح والشاطئ والطريق بينهما. خفيف جدًا ويجف في دقائق.; sole Non-slip foam|إسفنج مانع للانزلاق; fit True to size|مطابقة للمقاس',

  // Bags and accessories
  handbag:
    "Holds a day's essentials and keeps its shape when you put it down. Keys and phone have pockets of their own.|تتسع لاحتياجات يومك وتحافظ على شكلها. للمفاتيح والهاتف جيوب خاصة.; pockets One zipped, two open|جيب بسحاب وجيبان مفتوحان; lining Cotton twill|قطن تويل",
  purse:
    'A small bag for a phone, a few cards and little else. The gold-tone fittings close with a firm click.|حقيبة صغيرة للهاتف وبعض البطاقات. قطعها الذهبية تُغلق بإحكام.; size 18 x 15 cm|18 × 15 سم; lining Satin|ساتان',
  clutch:
    'Slim enough to slip into a larger bag and smart enough to carry alone. The lining wipes clean.|رفيعة تدخل في حقيبة أكبر وأنيقة تُحمل وحدها. بطانتها تُنظف بالمسح.; size 24 x 15 cm|24 × 15 سم; pockets One inside|جيب داخلي',
  backpack:
    'Takes books, lunch and a bottle with room to spare. The straps adjust and the base is reinforced.|تتسع للكتب والطعام وزجاجة الماء وأكثر. أحزمة قابلة للتعديل وقاعدة معززة.; capacity 18 litres|18 لترًا; weight 480 g|480 غ',
  luggage:
    'Rolls quietly through the longest terminal. Straps and a zipped divider keep everything where you packed it.|تسير بهدوء في أطول المطارات. أحزمة وفاصل بسحاب تُبقي أغراضك في مكانها.; fastening Zip with combination lock|سحاب بقفل رقمي; warranty Five years|خمس سنوات',
  briefcase:
    'Carries a laptop and papers without a bulge. Pens, cards and a charger each have their place.|تحمل الحاسوب والأوراق دون انتفاخ. للأقلام والبطاقات والشاحن أماكنها.; capacity Laptop up to 15 inches|حاسوب حتى 15 بوصة; size 40 x 29 cm|40 × 29 سم',
  wallet:
    'Stays slim even when it is full. A shielded lining protects contactless cards.|تبقى رفيعة حتى وهي ممتلئة. بطانة عازلة تحمي البطاقات اللاتلامسية.; capacity Six cards|ست بطاقات; packaging Gift box|علبة هدية',
  belt: 'Cut in one piece and finished with smooth edges. It suits jeans and tailoring alike.|مقصوص من قطعة واحدة بحواف ملساء. يناسب الجينز والملابس الرسمية.; size 3.5 x 110 cm|3.5 × 110 سم; fastening Nickel-free metal|معدن خالٍ من النيكل',
  tie: 'A finishing touch with a quiet sheen. The cloth has enough body to hold its shape until the last speech.|لمسة أخيرة بلمعة هادئة. قماش متماسك يحافظ على شكله حتى نهاية الحفل.; features Hand-finished edges|حواف مشغولة يدويًا; packaging Gift box|علبة هدية',
  scarf:
    'Light, generous and soft against the skin. It drapes without slipping, over the hair or the shoulders.|وشاح خفيف وواسع وناعم على البشرة. ينسدل دون انزلاق على الشعر أو الكتفين.; features Hand-finished edges|حواف مشغولة يدويًا; weight 90 g|90 غ',
  hat: 'Shades the face and neck on bright days. A drawcord inside keeps it on in the breeze.|تظلل الوجه والرقبة في الأيام المشمسة. رباط داخلي يثبتها عند هبوب الهواء.; protection UPF 50+|عامل حماية 50+; size Adjustable|قابل للتعديل',
  cap: 'A curved peak keeps the sun out of your eyes. The soft inner band soaks up sweat.|حافة منحنية تحجب الشمس عن العينين. شريط داخلي ناعم يمتص العرق.; size Adjustable|قابل للتعديل; fastening Strap at the back|حزام خلفي',
  sunglasses:
    'Polarised lenses cut the glare from roads and water. Sprung hinges keep the fit easy.|عدسات مستقطبة تخفف وهج الطرق والماء. مفصلات مرنة لراحة تدوم.; protection UV400|UV400; packaging Case and cloth|علبة وقطعة تنظيف',
  watch:
    'A clear face that you can read at a glance. The strap changes in seconds, without tools.|واجهة واضحة تُقرأ بنظرة واحدة. يمكن تبديل السوار في ثوانٍ دون أدوات.; features Water-resistant to 50 m|مقاومة للماء حتى 50 م; warranty Two years|سنتان',
  necklace:
    'Faceted stones catch the light at the collarbone. An extender lets you match it to any neckline.|أحجار مصقولة تعكس الضوء حول العنق. وصلة إضافية تناسب كل فتحات الرقبة.; length 42 to 48 cm|من 42 إلى 48 سم; packaging Gift box|علبة هدية',
  earrings:
    'Enough sparkle for the evening, and light enough to forget. The posts are kind to sensitive ears.|بريق يكفي للسهرة وخفة لا تشعرين بها. لطيفة على الأذن الحساسة.; fastening Nickel-free posts|مشابك خالية من النيكل; packaging Gift box|علبة هدية',
  bracelet:
    'Pretty alone and better in a stack. It fastens easily with one hand.|جميل وحده وأجمل مع أساور أخرى. يُغلق بسهولة بيد واحدة.; length 16 to 19 cm|من 16 إلى 19 سم; packaging Gift box|علبة هدية',
  ring: 'Coloured crystal on a slim, polished band. The setting is smooth and does not snag on clothes.|كريستال ملون على حلقة رفيعة مصقولة. ترصيع أملس لا يعلق بالملابس.; size Adjustable|قابل للتعديل; packaging Gift box|علبة هدية',
  umbrella:
    'Opens at a touch against sudden rain or midday sun. Flexible ribs bend in a gust and spring back.|تُفتح بلمسة لتقيك المطر المفاجئ وشمس الظهيرة. أضلاع مرنة تقاوم هبات الرياح.; size 98 cm across|قطر 98 سم; weight 340 g|340 غ',

  // Beauty
  lipstick:
    'Rich colour in one stroke, with vitamin E to keep lips soft. It lasts through coffee without feathering.|لون غني من تمريرة واحدة مع فيتامين هـ لنعومة الشفاه. يثبت بعد القهوة ولا يسيل.; wear Up to 8 hours|حتى 8 ساعات; features Fragrance-free|خالٍ من العطور',
  palette:
    'Finely milled powder that blends without patches. Start with a sheer wash and build it up for the evening.|بودرة فائقة النعومة تُدمج دون تكتل. ابدئي بطبقة خفيفة وكثّفيها للسهرة.; wear Up to 10 hours|حتى 10 ساعات; features Mirror in the lid|مرآة في الغطاء',
  mascara:
    'Defines the eyes with deep colour that does not smudge in the heat. It comes off with a gentle cleanser.|تحديد للعينين بلون عميق لا يسيل في الحر. يُزال بمنظف لطيف.; wear Up to 16 hours|حتى 16 ساعة; suits Sensitive eyes|العيون الحساسة',
  nailpolish:
    'A wide brush covers the nail in two strokes. Two coats give even colour that resists chips.|فرشاة عريضة تغطي الظفر بتمريرتين. طبقتان تمنحان لونًا متجانسًا يقاوم التقشر.; capacity 12 ml|12 مل; wear Up to 7 days|حتى 7 أيام',
  lotion:
    'A mild, lightly scented formula for every day. It leaves skin soft and never sticky.|تركيبة لطيفة برائحة خفيفة للاستخدام اليومي. تترك البشرة ناعمة دون لزوجة.; capacity 300 ml|300 مل; suits All skin types|كل أنواع البشرة',
  cream:
    'Sinks in quickly and comforts skin dried by sun and air conditioning. A little goes a long way.|امتصاص سريع يريح البشرة من جفاف الشمس والتكييف. كمية صغيرة تكفي.; capacity 50 ml|50 مل; suits Normal to dry skin|البشرة العادية والجافة',
  soap: 'Made with plant oils for a creamy lather that rinses clean. It is cured slowly, so it lasts.|مصنوع من زيوت نباتية لرغوة كريمية تُشطف بسهولة. مجفف ببطء ليدوم أطول.; weight 120 g a bar|120 غ للقطعة; suits Hands and body|اليدان والجسم',
  perfume:
    'Opens bright and settles into something warm and close. Spray it on the wrists and neck, and do not rub.|يبدأ منعشًا ثم يستقر على نفحات دافئة. يُرش على المعصمين والعنق دون فرك.; notes Musk and cedar at the base|قاعدة من المسك وخشب الأرز; wear Up to 6 hours|حتى 6 ساعات',
  brushes:
    'Dense, silky bristles pick up just enough powder and blend it evenly. They keep their shape and do not shed.|شعيرات كثيفة حريرية تلتقط ما يكفي من البودرة وتوزعها بالتساوي. تحافظ على شكلها ولا تتساقط.; suits Powder and cream|البودرة والكريم; packaging Travel pouch|حافظة للسفر',
  handmirror:
    'True to life on one side and magnified on the other. The glass is clear right to the edge.|وجه عادي وآخر مكبّر. زجاج صافٍ حتى الحافة.; features Magnifies five times|تكبير خمس مرات; size 16 cm across|قطر 16 سم',
  comb: 'Glides through wet or dry hair without pulling. Rounded tips are gentle on the scalp.|تصفيف سهل للشعر المبلل والجاف دون شد. أطراف مستديرة لطيفة على فروة الرأس.; suits All hair types|كل أنواع الشعر; features Anti-static|مضاد للكهرباء الساكنة',

  // Home
  sofa: 'Deep seats on a solid timber frame, made for long evenings with the family. The cushions spring back without plumping.|مقاعد عميقة على هيكل من الخشب الصلب لسهرات العائلة الطويلة. وسائد تستعيد شكلها وحدها.; filling Pocket springs and foam|نوابض منفصلة وإسفنج; warranty Five years|خمس سنوات',
  armchair:
    'The seat everyone wants: supportive at the back and soft at the arms. It fits a corner without crowding the room.|المقعد الذي يريده الجميع: ظهر داعم ومساند ناعمة. يناسب الزاوية دون أن يزحم الغرفة.; filling High-density foam|إسفنج عالي الكثافة; warranty Five years|خمس سنوات',
  chair:
    'Shaped for meals that run late. The joints are glued and screwed, and felt pads protect the floor.|مصمم للجلسات الطويلة حول المائدة. وصلات محكمة وقواعد لباد تحمي الأرضية.; load 120 kg|120 كغ; assembly Arrives assembled|يصل مركّبًا',
  table:
    'A solid top with softened edges and a grain of its own. The matt lacquer shrugs off cups and spills.|سطح صلب بحواف ناعمة وعروق خشب فريدة. طلاء مطفي يقاوم آثار الأكواب والسوائل.; assembly Legs screw on, tool included|تُركّب الأرجل بالأداة المرفقة; warranty Two years|سنتان',
  bed: 'A padded headboard to read against and sprung slats that never creak. The mattress is sold separately.|لوح رأس مبطن للقراءة وشرائح مرنة بلا صرير. تُباع المرتبة منفصلة.; assembly Two people, about an hour|شخصان، نحو ساعة; warranty Five years|خمس سنوات',
  wardrobe:
    'Generous storage behind a calm front. Everything closes softly, and a wall fixing is included.|تخزين واسع خلف واجهة هادئة. إغلاق ناعم مع مثبت للجدار.; assembly Two people, about an hour|شخصان، نحو ساعة; warranty Two years|سنتان',
  shelf:
    'Open shelves for books and the things you like to see. It takes little floor and fixes to the wall.|رفوف مفتوحة للكتب وما تحب عرضه. تشغل مساحة صغيرة وتُثبت على الجدار.; load 20 kg a shelf|20 كغ للرف; size 70 x 32 x 180 cm|70 × 32 × 180 سم',
  basket:
    'Woven over a firm frame, so it stands up even when empty. No two are quite alike.|منسوجة على هيكل متين فتبقى قائمة حتى وهي فارغة. لا تتطابق سلتان تمامًا.; load 8 kg|8 كغ; features Smooth inside, will not snag|داخل أملس لا يعلق به القماش',
  cushion:
    'The quickest way to change a room. It comes plumply filled, and the cover zips off.|أسرع طريقة لتجديد الغرفة. تأتي بحشوة وفيرة وغطاء قابل للنزع.; filling Recycled fibre|ألياف معاد تدويرها; fastening Concealed zip|سحاب مخفي',
  rug: 'A flat, hard-wearing weave that warms up a tiled floor. Doors pass over it easily.|نسيج مسطح متين يضفي الدفء على البلاط. تمر الأبواب فوقه بسهولة.; thickness 8 mm|8 مم; features Non-slip backing|ظهر مانع للانزلاق',
  curtain:
    'A lined pair that softens the light and keeps the heat out. Weighted hems make them hang straight.|زوج ستائر مبطن يخفف الضوء ويصد الحرارة. أطراف مثقلة لانسدال مستقيم.; size 140 x 240 cm each|140 × 240 سم للقطعة; lining Thermal|عازلة للحرارة',
  bedding:
    'Cool to the touch and softer after every wash. The close weave breathes through warm nights.|ملمس بارد يزداد نعومة مع كل غسلة. نسيج محكم يسمح بالتهوية في الليالي الدافئة.; weave 300 threads|300 خيط; packaging Reusable cloth bag|كيس قماشي يعاد استخدامه',
  towel:
    'Thick, thirsty and quick to dry on the rail. Double-stitched hems keep it from fraying.|نسيج سميك عالي الامتصاص وسريع الجفاف. حواف بخياطة مزدوجة تمنع التنسل.; weight 550 gsm|550 غ/م²; features Hanging loop|حلقة للتعليق',
  lamp: 'Casts a warm, even light with no glare. It works with dimmable bulbs, which are sold separately.|إضاءة دافئة متجانسة بلا وهج. يعمل مع اللمبات القابلة للتعتيم، وتُباع منفصلة.; bulb E27, up to 12 W LED|E27، حتى 12 واط; length 1.8 m of cable|سلك بطول 1.8 م',
  vase: 'As handsome empty as it is full of flowers. Each is finished by hand, so the tone varies a little.|جميلة بالزهور وبدونها. مشغولة يدويًا فتختلف درجة لونها قليلًا.; features Watertight|لا تسرّب الماء; suits Fresh and dried flowers|الزهور الطبيعية والمجففة',
  picture:
    'An original design from our studio, printed in inks that do not fade. It arrives framed and ready to hang.|تصميم أصلي من مرسمنا مطبوع بأحبار لا تبهت. تصل بإطارها جاهزة للتعليق.; features Shatterproof front|واجهة مقاومة للكسر; assembly Hook included|مع خطاف للتعليق',
  mirror:
    'Brings light and depth to a hall or bedroom. The glass is free of distortion and backed with safety film.|تضيف الضوء والاتساع إلى المدخل أو غرفة النوم. زجاج بلا تشويه ومدعم بطبقة أمان.; thickness 4 mm glass|زجاج 4 مم; assembly Fixings included|مع أدوات التثبيت',
  clock:
    'A plain dial that reads from across the room. The movement is silent, so it can share a bedroom.|واجهة بسيطة تُقرأ من آخر الغرفة. حركتها صامتة فتناسب غرفة النوم.; power One AA battery|بطارية AA واحدة; warranty Two years|سنتان',
  plant:
    'Greenery that asks for neither water nor sun. It comes in a ceramic pot, with stems you can shape.|خضرة لا تحتاج إلى ماء أو شمس. تأتي في أصيص خزفي بأغصان قابلة للتشكيل.; height 55 cm|55 سم; features Artificial|نبتة صناعية',
  candle:
    'Hand-poured wax with a cotton wick for a clean, steady flame. The scent fills a room without taking it over.|شمع مصبوب يدويًا بفتيل قطني للهب نقي وثابت. رائحة تملأ الغرفة دون أن تطغى.; lasts About 40 hours|نحو 40 ساعة; filling Soy wax|شمع الصويا',
  diffuser:
    'A warm welcome for the hall or the majlis. The scent is soft and lingers on the air.|ترحيب دافئ في المدخل أو المجلس. رائحة ناعمة تبقى في الأجواء.; suits Rooms up to 25 m²|غرف حتى 25 م²; packaging Gift box|علبة هدية',
  oil: 'Concentrated, so a drop or two is enough. Wear it alone or layer it under a favourite scent.|مركّز تكفي منه قطرة أو قطرتان. يُستخدم وحده أو مع عطرك المفضل.; features Alcohol-free|خالٍ من الكحول; notes Musk and cedar at the base|قاعدة من المسك وخشب الأرز',
  pot: 'A heavy base spreads the heat, so rice and stews do not catch. The close lid keeps the steam in.|قاعدة سميكة توزع الحرارة فلا يلتصق الأرز أو المرق. غطاء محكم يحبس البخار.; suits All hobs, induction too|كل المواقد، ومنها الحثية; warranty Five years|خمس سنوات',
  pan: 'Heats quickly and evenly, and needs very little oil. The handle stays cool on the hob.|تسخن بسرعة وتجانس وتحتاج إلى قليل من الزيت. مقبضها يبقى باردًا.; size 28 cm across|قطر 28 سم; suits All hobs, induction too|كل المواقد، ومنها الحثية',
  plates:
    'Tough enough for every day and fine enough for guests. The pieces stack neatly and resist chips.|متين للاستخدام اليومي وأنيق للضيوف. قطع تُرص بسهولة وتقاوم التشقق.; serves Four|أربعة أشخاص; suits Microwave|الميكروويف',
  bowls:
    'Deep and steady, for everything from soup to salad. The smooth glaze does not stain.|تصميم عميق وثابت لكل شيء من الشوربة إلى السلطة. طلاء أملس لا يتصبغ.; features Lead-free glaze|طلاء خالٍ من الرصاص; suits Microwave|الميكروويف',
  mug: 'A comfortable handle and a rim that is pleasant to drink from. Thick walls keep tea hot for longer.|مقبض مريح وحافة ناعمة. جدار سميك يحفظ حرارة الشاي مدة أطول.; capacity 300 ml|300 مل; suits Microwave|الميكروويف',
  teapot:
    'Pours cleanly to the last cup. The lid stays put and the strainer lifts out.|صبّ بلا تنقيط حتى آخر فنجان. غطاء ثابت ومصفاة قابلة للإخراج.; capacity 1 litre|لتر واحد; serves Six|ستة أشخاص',
  glass:
    'Softly coloured glass that brightens a table. The weighted base is hard to knock over.|زجاج بلون هادئ يزين المائدة. قاعدة ثقيلة تمنحه الثبات.; features Lead-free|خالٍ من الرصاص; suits Cold drinks|المشروبات الباردة',
  cleaning:
    'Makes short work of the daily round. It is built to last and rinses clean in seconds.|لإنجاز التنظيف اليومي بسرعة. خامة تدوم وتُشطف في ثوانٍ.; suits Tiles, wood and marble|البلاط والخشب والرخام; features Will not scratch|لا يخدش الأسطح',
  bottle:
    'Keeps water fresh from the school run to the gym. It fits a cup holder and comes apart for washing.|ماء منعش من المدرسة إلى النادي. حجم يناسب حامل الأكواب وأجزاء تُفك للغسل.; capacity 500 ml|500 مل; features BPA-free|خالٍ من البيسفينول',

  // Children
  babybottle:
    'Easy for small hands to hold and for tired ones to clean. A vent lets milk flow with less air.|سهولة في الإمساك للأيدي الصغيرة وفي التنظيف للكبار. صمام يقلل ابتلاع الهواء.; capacity 240 ml|240 مل; features BPA-free|خالٍ من البيسفينول',
  bib: 'Catches dribbles and dinners before they reach the clothes. Two poppers let it grow with your baby.|تحمي الملابس من اللعاب والطعام. زرّا كبس ليكبر مقاسها مع طفلك.; age From 3 months|من 3 أشهر; lining Waterproof|مقاومة للماء',
  cot: 'A safe, airy place to sleep, with rounded edges all over. The paint is water-based and the mattress is included.|مكان آمن وجيد التهوية للنوم بحواف مستديرة. طلاء مائي ومرتبة مرفقة.; age From birth|منذ الولادة; warranty Two years|سنتان',
  stroller:
    'Steers with one hand and folds to fit a small boot. The deep hood keeps the sun off a sleeping passenger.|تُوجَّه بيد واحدة وتُطوى لتناسب صندوق السيارة. مظلة واسعة تحمي طفلك النائم من الشمس.; protection UPF 50+ hood|مظلة بعامل حماية 50+; warranty Two years|سنتان',
  babyblanket:
    'Light and breathable for the cot, the pram and the cuddle. It only gets softer with washing.|قماش خفيف يسمح بالتهوية للسرير والعربة والحضن. يزداد نعومة مع الغسل.; size 100 x 100 cm|100 × 100 سم; age From birth|منذ الولادة',
  teddy:
    'A first friend with a soft tummy and a patient face. The eyes are embroidered, so nothing can come loose.|صديق أول ببطن ناعم ووجه ودود. عيناه مطرزتان فلا شيء ينفصل.; height 32 cm|32 سم; age From birth|منذ الولادة',
  softtoy:
    'Just the size to be carried everywhere. Double-stitched seams survive years of hugs.|بحجم مثالي ليرافق طفلك في كل مكان. خياطة مزدوجة تتحمل سنوات من العناق.; height 26 cm|26 سم; age From birth|منذ الولادة',
  doll: 'For stories that last all afternoon. Every detail is coloured with child-safe paint.|لحكايات تدوم طوال النهار. كل التفاصيل ملونة بأصباغ آمنة للأطفال.; age From 3 years|من 3 سنوات; skills Imagination|الخيال',
  blocks:
    'Stack them, sort them and knock them down again. The chunky pieces are sanded smooth for small hands.|للتكديس والفرز والهدم من جديد. قطع كبيرة ملساء تناسب الأيدي الصغيرة.; age From 12 months|من 12 شهرًا; skills Hand and eye, colours|تناسق اليد والعين، الألوان',
  puzzle:
    'Half an hour together, away from the screen. The thick pieces go back into a sturdy box.|نصف ساعة معًا بعيدًا عن الشاشات. قطع سميكة تُحفظ في علبة متينة.; age From 4 years|من 4 سنوات; skills Patience and logic|الصبر والمنطق',
  car: 'Rolls a long way on one push. Rubber tyres are quiet on tiles and kind to furniture.|دفعة واحدة تكفي لمسافة طويلة. إطارات مطاطية هادئة لا تخدش الأثاث.; age From 18 months|من 18 شهرًا; power No batteries needed|لا تحتاج إلى بطاريات',
  robot:
    'Lights, sounds and a mission for every day. Parents will like the volume switch.|أضواء وأصوات ومهمة جديدة كل يوم. ومفتاح لخفض الصوت سيحبه الأهل.; age From 5 years|من 5 سنوات; power Three AA batteries, included|ثلاث بطاريات AA مرفقة',
  outdoor:
    'A good reason to go to the park. It is light enough for beginners and takes rough landings well.|سبب وجيه للذهاب إلى الحديقة. خفة تناسب المبتدئين ومتانة تتحمل السقوط.; age From 4 years|من 4 سنوات; suits Park and beach|الحديقة والشاطئ',
  ride: 'Steady enough to learn on and quick enough to stay fun. Always ride with a helmet.|ثبات يكفي للتعلم وسرعة تكفي للمرح. يجب ارتداء الخوذة دائمًا.; age From 5 years|من 5 سنوات; load 50 kg|50 كغ',
  bathtoy:
    'Turns bath time into the best part of the evening. There are no hidden holes where water could stay.|ليصبح الاستحمام أجمل أوقات المساء. بلا فتحات خفية يتجمع فيها الماء.; age From birth|منذ الولادة; features BPA-free|خالٍ من البيسفينول',

  // School and sport
  pencils:
    'Bright colours that go on smoothly and rarely break. They wash out of most clothes.|ألوان زاهية سلسة ومقاومة للكسر. تزول بالغسل عن معظم الملابس.; contents 24 colours|24 لونًا; age From 3 years|من 3 سنوات',
  notebook:
    'Smooth paper that ink does not show through. It opens flat, so you can write to the edge.|ورق ناعم لا ينفذ منه الحبر. صفحات تنفتح بالكامل للكتابة حتى الحافة.; contents 160 ruled pages|160 صفحة مسطرة; weight 90 gsm|90 غ/م²',
  lunchbox:
    'Keeps sandwiches and fruit apart until break time. Children can open it by themselves.|تفصل الشطائر عن الفاكهة حتى وقت الفسحة. يفتحها الأطفال بأنفسهم.; capacity 900 ml|900 مل; features BPA-free|خالٍ من البيسفينول',
  art: 'Made for school projects and rainy afternoons. It is sized for young hands and safe in them.|للمشاريع المدرسية وأوقات الفراغ. بحجم يناسب الأيدي الصغيرة وآمن عليها.; age From 4 years|من 4 سنوات; skills Fine movement|المهارات الحركية الدقيقة',
  football:
    'Built for training several times a week. The bold colour is easy to see under floodlights.|لتدريبات تتكرر طوال الأسبوع. لون واضح تحت الأضواء الكاشفة.; suits Grass and artificial turf|العشب الطبيعي والصناعي; features Weatherproof|مقاومة للعوامل الجوية',
  racket:
    'Well balanced, with a forgiving sweet spot. The cushioned grip stays dry through a long match.|توازن جيد ومساحة ضرب واسعة. مقبض مبطن يبقى جافًا طوال المباراة.; suits Beginners and club players|المبتدئون ولاعبو النوادي; packaging Cover included|مع غطاء',
  tent: 'Goes up in ten minutes, even at dusk. Fine mesh lets the breeze in and keeps sand and insects out.|تُنصب في عشر دقائق حتى عند الغروب. شبك ناعم يُدخل النسيم ويمنع الرمل والحشرات.; capacity Two people|شخصان; weight 2.8 kg|2.8 كغ',
  goggles:
    'A soft seal keeps water out without pressing. The lenses are coated against fog.|إطار ناعم يمنع دخول الماء دون ضغط. عدسات مقاومة للضباب.; size Adjustable|قابل للتعديل; suits Pool and sea|المسبح والبحر',
};
