import { type Text, textOf } from './countries';

export interface Area {
  readonly code: string;
  readonly name: Text;
  readonly latitude: string;
  readonly longitude: string;
}

export interface Region {
  /** Such as "AE-DU". */
  readonly isocode: string;
  readonly country: string;
  readonly name: Text;
  readonly areas: readonly Area[];
}

/** "code|English|Arabic|latitude|longitude: area|منطقة, …"; areas lie around their region's middle. */
const regionsOf = (country: string, lines: readonly string[]): Region[] =>
  lines.map((line) => {
    const [head, areas = ''] = line.split(': ');
    const [short, en, ar, latitude, longitude] = head.split('|');
    const isocode = `${country.toUpperCase()}-${short}`;
    const around = (middle: string, turn: number) => (Number(middle) + 0.06 * turn).toFixed(6);
    return {
      isocode,
      country,
      name: { en, ar },
      areas: areas
        .split(', ')
        .filter(Boolean)
        .map((names, index) => ({
          code: `${isocode}-${index + 1}`,
          name: textOf(names),
          latitude: around(latitude, Math.sin(index * 2)),
          longitude: around(longitude, Math.cos(index * 2)),
        })),
    };
  });

export const regions: readonly Region[] = [
  ...regionsOf('ae', [
    'DU|Dubai|دبي|25.2048|55.2708: Al Barsha|البرشاء, Business Bay|الخليج التجاري, Deira|ديرة, Downtown|وسط المدينة, Dubai Marina|مرسى دبي, Jumeirah|جميرا, Mirdif|مردف, Al Quoz|القوز',
    'AZ|Abu Dhabi|أبوظبي|24.4539|54.3773: Al Reem Island|جزيرة الريم, Khalifa City|مدينة خليفة, Al Khalidiyah|الخالدية, Yas Island|جزيرة ياس, Mohammed Bin Zayed City|مدينة محمد بن زايد',
    'SH|Sharjah|الشارقة|25.3463|55.4209: Al Majaz|المجاز, Al Nahda|النهدة, Muwaileh|مويلح, Al Qasimia|القاسمية',
    'AJ|Ajman|عجمان|25.4052|55.5136: Al Nuaimiya|النعيمية, Al Rashidiya|الراشدية, Al Jurf|الجرف',
    'RK|Ras Al Khaimah|رأس الخيمة|25.8007|55.9762: Al Nakheel|النخيل, Al Hamra|الحمراء, Julphar|جلفار',
    'FU|Fujairah|الفجيرة|25.1288|56.3265: Al Faseel|الفصيل, Dibba|دبا',
    'UQ|Umm Al Quwain|أم القيوين|25.5647|55.5552',
  ]),
  ...regionsOf('sa', [
    '01|Riyadh|الرياض|24.7136|46.6753: Al Olaya|العليا, Al Malqa|الملقا, Al Nakheel|النخيل, Al Yasmin|الياسمين, Al Sulimaniyah|السليمانية',
    '02|Makkah|مكة المكرمة|21.4858|39.1925: Al Rawdah|الروضة, Al Hamra|الحمراء, Al Zahra|الزهراء, Al Aziziyah|العزيزية',
    '03|Madinah|المدينة المنورة|24.5247|39.5692: Al Aqiq|العقيق, Quba|قباء',
    '04|Eastern Province|المنطقة الشرقية|26.4207|50.0888: Al Khobar|الخبر, Dammam|الدمام, Dhahran|الظهران, Jubail|الجبيل',
    '14|Asir|عسير|18.2164|42.5053: Abha|أبها, Khamis Mushait|خميس مشيط',
  ]),
  ...regionsOf('kw', [
    'KU|Kuwait City|مدينة الكويت|29.3759|47.9774: Sharq|شرق, Dasman|دسمان, Al Shuwaikh|الشويخ, Al Surra|السرة',
    'HA|Hawalli|حولي|29.3328|48.0286: Salmiya|السالمية, Jabriya|الجابرية, Rumaithiya|الرميثية, Bayan|بيان',
    'FA|Farwaniya|الفروانية|29.2775|47.9586: Khaitan|خيطان, Al Rai|الري, Jleeb Al-Shuyoukh|جليب الشيوخ',
    'AH|Ahmadi|الأحمدي|29.0769|48.0839: Fahaheel|الفحيحيل, Mahboula|المهبولة, Mangaf|المنقف',
    'JA|Jahra|الجهراء|29.3375|47.6581: Al Qasr|القصر, Al Naeem|النعيم',
  ]),
  ...regionsOf('bh', [
    '13|Capital|العاصمة|26.2285|50.5860: Manama|المنامة, Juffair|الجفير, Seef|السيف, Adliya|العدلية',
    '15|Muharraq|المحرق|26.2572|50.6119: Busaiteen|البسيتين, Amwaj Islands|جزر أمواج, Hidd|الحد',
    '17|Northern|الشمالية|26.1551|50.4822: Budaiya|البديع, Hamad Town|مدينة حمد, Saar|سار',
    '14|Southern|الجنوبية|25.9381|50.5757: Riffa|الرفاع, Isa Town|مدينة عيسى, Zallaq|الزلاق',
  ]),
  ...regionsOf('qa', [
    'DA|Doha|الدوحة|25.2854|51.5310: West Bay|الخليج الغربي, The Pearl|اللؤلؤة, Al Sadd|السد, Al Waab|الوعب',
    'RA|Al Rayyan|الريان|25.2919|51.4244: Education City|المدينة التعليمية, Muaither|معيذر, Al Gharrafa|الغرافة',
    'WA|Al Wakrah|الوكرة|25.1715|51.6034: Al Wukair|الوكير, Mesaieed|مسيعيد',
    'US|Lusail|لوسيل|25.4304|51.4892: Marina District|منطقة المارينا, Fox Hills|فوكس هيلز',
  ]),
  ...regionsOf('om', [
    'MA|Muscat|مسقط|23.5880|58.3829: Al Khuwair|الخوير, Qurum|القرم, Ruwi|روي, Seeb|السيب, Bawshar|بوشر',
    'ZU|Dhofar|ظفار|17.0151|54.0924: Salalah|صلالة, Taqah|طاقة',
    'BJ|Al Batinah North|شمال الباطنة|24.3473|56.7091: Sohar|صحار, Saham|صحم',
    'DA|Ad Dakhiliyah|الداخلية|22.9333|57.5333: Nizwa|نزوى, Bahla|بهلاء',
  ]),
  ...regionsOf('eg', [
    'C|Cairo|القاهرة|30.0444|31.2357: Nasr City|مدينة نصر, Heliopolis|مصر الجديدة, Maadi|المعادي, Zamalek|الزمالك, New Cairo|القاهرة الجديدة',
    'GZ|Giza|الجيزة|30.0131|31.2089: Dokki|الدقي, Mohandessin|المهندسين, Sheikh Zayed|الشيخ زايد, 6th of October|السادس من أكتوبر',
    'ALX|Alexandria|الإسكندرية|31.2001|29.9187: Smouha|سموحة, Stanley|ستانلي, Miami|ميامي',
    'DK|Dakahlia|الدقهلية|31.0409|31.3785: Mansoura|المنصورة, Talkha|طلخا',
  ]),
  // Indian addresses take town and state from the postal code and have no areas.
  ...regionsOf('in', [
    'KA|Karnataka|كارناتاكا|12.9716|77.5946',
    'MH|Maharashtra|ماهاراشترا|19.0760|72.8777',
    'DL|Delhi|دلهي|28.6139|77.2090',
    'TN|Tamil Nadu|تاميل نادو|13.0827|80.2707',
    'TG|Telangana|تيلانغانا|17.3850|78.4867',
    'WB|West Bengal|البنغال الغربية|22.5726|88.3639',
    'GJ|Gujarat|غوجارات|23.0225|72.5714',
    'KL|Kerala|كيرالا|9.9312|76.2673',
  ]),
];

/** Indian postal codes by their first three digits. */
export const postalAreas: Readonly<Record<string, { readonly town: string; readonly region: string }>> = {
  '560': { town: 'Bengaluru', region: 'IN-KA' },
  '570': { town: 'Mysuru', region: 'IN-KA' },
  '400': { town: 'Mumbai', region: 'IN-MH' },
  '411': { town: 'Pune', region: 'IN-MH' },
  '110': { town: 'New Delhi', region: 'IN-DL' },
  '600': { town: 'Chennai', region: 'IN-TN' },
  '500': { town: 'Hyderabad', region: 'IN-TG' },
  '700': { town: 'Kolkata', region: 'IN-WB' },
  '380': { town: 'Ahmedabad', region: 'IN-GJ' },
  '682': { town: 'Kochi', region: 'IN-KL' },
};

export const findRegion = (isocode: string | undefined) =>
  regions.find((region) => region.isocode === isocode);
