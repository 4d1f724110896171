import { areaGroups } from './areaGroups';

export const uaeEnglish = areaGroups([
  ['Dubai', 'Hatta, Hatta Dam'],
  [
    'Abu Dhabi',
    'Madinat Zayed, Ghayathi, Ruwais, Jebel Dhanna, Sila, Liwa, Mirfa, Delma Island, Sir Bani Yas Island, Habshan, Bu Hasa, Asab, Tarif, Bida Al Mutawa, Shuweihat, Baynunah, Ghuwaifat, Mezaira, Hameem, Um Al Zumul, Al Wagan, Al Qua, Sweihan, Al Khazna, Remah, Nahil, Al Hayer, Al Faqa, Al Shuwaib, Abu Samra, Al Ajban, Al Khatim, Al Arad, Mezyad, Al Saad, Al Salamat, Al Yahar, Al Maqam, Al Dhahir',
  ],
  ['Sharjah', 'Al Madam, Mleiha, Al Bataeh'],
  ['Ajman', 'Al Manama'],
  ['Ras al Khaima', 'Shawka, Al Huwailat, Al Munaiey'],
  ['Fujairah', 'Dibba, Masafi, Al Bidya, Dhadna, Al Aqah, Al Tawyeen, Al Siji, Al Bithnah, Mirbah'],
  ['Um Al Quaim', 'Falaj Al Mualla'],
]);
